/*
 * Finds out which methods the installed native modules have by parsing the sources in
 * `node_modules`, without building anything. React Native libraries are read from their typed
 * specs, or from Java if they have no `codegenConfig`; Expo's modules are read from Kotlin. Each
 * reader returns the same shape, a module's name with its methods and their kinds, and `merge`
 * joins these into one table for each family. Paths are relative, so it has to run from the
 * project's root.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import type {NativeModulePropertyShape} from '@react-native/codegen/lib/CodegenSchema';
import {FlowParser} from '@react-native/codegen/lib/parsers/flow/parser';
import {TypeScriptParser} from '@react-native/codegen/lib/parsers/typescript/parser';
import {dependencies} from '../../package.json';

/** What a native module offers to JavaScript, by name. */
export type NativeMethods = Record<string, 'promise' | 'function' | 'class' | 'value'>;

/** All native modules of an Android build, as the libraries' own sources declare them. */
export const readNativeMethods = () => {
  const libraries = Object.keys(dependencies).map(name => join('node_modules', name));
  const ofExpo = readdirSync('node_modules').filter(name => name.startsWith('expo'));
  const expoFolders = [...ofExpo.map(name => join('node_modules', name)), 'src/shared/platform'];
  // Java is read only where `readSpecs` gives undefined. A library with a `codegenConfig` but no
  // matching spec gives an empty object, which counts as an answer.
  return {
    modules: merge(libraries.map(folder => readSpecs(folder) ?? readJava(folder))),
    expoModules: merge(expoFolders.map(readKotlin)),
  };
};

type Modules = Record<string, NativeMethods>;

/**
 * Joins by module, not by method: if two parts name the same module, the later one replaces the
 * earlier whole.
 */
const merge = (parts: Modules[]): Modules => Object.assign({}, ...parts);

/**
 * The pattern is tested against the joined path, folder included, so it can rule out directories
 * as well as file names. A missing folder gives an empty list.
 */
const filesIn = (folder: string, name: RegExp) =>
  existsSync(folder)
    ? readdirSync(folder, {recursive: true})
        .map(path => join(folder, String(path)))
        .filter(path => name.test(path))
    : [];

/** Most libraries describe their modules in files of which the build makes the native interfaces. */
function readSpecs(folder: string): Modules | undefined {
  const {codegenConfig} = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  if (!codegenConfig) return undefined;
  // `NativeFoo.ts` passes; `NativeFooIOS.ts` does not, nor does `NativeFoo.d.ts`, because the word
  // must end right at the extension.
  const files = filesIn(join(folder, codegenConfig.jsSrcsDir ?? 'src'), /Native\w*(?<!IOS)\.(js|ts)$/);
  // Specs of views may match by file name, too, but only modules ask the registry.
  const specs = files.filter(file => /TurboModuleRegistry\s*\.get/.test(readFileSync(file, 'utf8')));
  return merge(specs.map(readSpec));
}

function readSpec(file: string): Modules {
  const {modules} = (file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser()).parseFile(file);
  const read = Object.values(modules).flatMap(module =>
    module.type === 'NativeModule' ? [[module.moduleName, methodsOf(module.spec.methods)] as const] : [],
  );
  return Object.fromEntries(read);
}

const methodsOf = (methods: readonly NativeModulePropertyShape[]): NativeMethods =>
  Object.fromEntries(
    methods.map(({name, typeAnnotation: type}) => {
      // A method that may be absent has its function type wrapped in a nullable one, which has to
      // come off before the return type can be read.
      const {returnTypeAnnotation: answer} =
        type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type;
      return [name, answer.type === 'PromiseTypeAnnotation' ? 'promise' : 'function'];
    }),
  );

/** The others mark what they offer in their Java. */
function readJava(folder: string): Modules {
  const method = /@ReactMethod(?:\(.*\))?\s+(?:@\w+(?:\(.*\))?\s+)*public \w+ (\w+)\(([^)]*)\)/g;
  const read = filesIn(join(folder, 'android/src'), /\.java$/).flatMap(file => {
    const text = readFileSync(file, 'utf8');
    const methods = [...text.matchAll(method)].map(([, name, values]) => [
      name,
      /Promise/.test(values ?? '') ? 'promise' : 'function',
    ]);
    return methods.length
      ? [[named(text, /getName\(\) \{\s*return ("?\w+)/), Object.fromEntries(methods)]]
      : [];
  });
  return Object.fromEntries(read);
}

/** Expo's modules list it in their Kotlin. What their classes offer counts as the module's own. */
function readKotlin(folder: string): Modules {
  const kinds = {
    AsyncFunction: 'promise',
    Function: 'function',
    Class: 'class',
    Constant: 'value',
    Property: 'value',
  } as const;
  // The quote is optional because a class may be given as `Class(Foo::class)`, which yields `Foo`.
  // The word boundary keeps `AsyncFunction` from counting as `Function`.
  const offered = /\b(AsyncFunction|Function|Class|Constant|Property)(?:<[^(]*>)?\("?(\w+)/g;
  const read = filesIn(folder, /^(?!.*\/(ios|node_modules\/.*node_modules)\/).*\.kt$/).flatMap(file => {
    const text = readFileSync(file, 'utf8');
    if (!/= ModuleDefinition \{/.test(text)) return [];
    const methods = [...text.matchAll(offered)].map(([, kind, name]) => [
      name,
      kinds[kind as keyof typeof kinds],
    ]);
    return [[named(text, /\bName\(("?\w+)/), Object.fromEntries(methods)]];
  });
  return Object.fromEntries(read);
}

/** A module's name stands where it is asked for, or in a constant. */
function named(text: string, place: RegExp) {
  // The opening quote is captured along with the name to tell the two cases apart: `"Foo` is the
  // name itself, while `NAME` is looked up as `NAME = "Foo"` in the same file.
  const [, name = ''] = place.exec(text) ?? [];
  return name.startsWith('"') ? name.slice(1) : new RegExp(`\\b${name}\\s*=\\s*"(\\w+)"`).exec(text)?.[1];
}
