/*
 * Runs the real linter with the project's own rules on tiny made-up projects, to prove that the
 * rules catch what they are meant to catch. `lint` writes the rules and the given files into a
 * temporary folder, runs Biome there and returns its verdict and its words. The tests check the
 * words as well as the verdict, since a sample could also fail for another reason.
 */
import {spawnSync} from 'node:child_process';
import {mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join} from 'node:path';

/**
 * Read relative to the working directory, so the tests have to be run from the root of the
 * project.
 */
const rulesOfHouse = ['biome.json', 'tools/pixels.grit', 'tools/own-folder.grit'];

/** What the linter says of a project of just these files. */
const lint = (files: Record<string, string>) => {
  const folder = mkdtempSync(join(tmpdir(), 'layers-'));
  const rules = Object.fromEntries(rulesOfHouse.map(path => [path, readFileSync(path, 'utf8')]));
  for (const [path, text] of Object.entries({...rules, ...files})) {
    mkdirSync(dirname(join(folder, path)), {recursive: true});
    writeFileSync(join(folder, path), text);
  }
  // The program comes from this project, but it works in the temporary folder and so finds the
  // copied `biome.json`.
  const {status, stdout, stderr} = spawnSync(join(process.cwd(), 'node_modules/.bin/biome'), ['lint', '.'], {
    cwd: folder,
    encoding: 'utf8',
  });
  rmSync(folder, {recursive: true});
  return {isFine: status === 0, said: stdout + stderr};
};

test.each([
  ['shared knows no page', 'src/shared/lib/a.ts', '@/pages/kettle'],
  ['an entity knows no screen', 'src/entities/oven/a.ts', '@/screens/oven'],
  ['a page knows no other page', 'src/pages/oven/a.ts', '@/pages/kettle'],
  ['a folder is entered by its index', 'src/pages/oven/a.ts', '@/entities/oven/model'],
  ['a phone service knows no helper', 'src/shared/platform/radio/a.ts', '@/shared/lib/delay'],
  ['a helper knows no request', 'src/shared/lib/a.ts', '@/shared/api'],
  ['a request knows no component', 'src/shared/api/query/a.ts', '@/shared/ui/atoms'],
  ['a package knows no app', 'packages/tool/a.ts', '@/shared/api'],
  ['only the shell and the screens know a package', 'src/entities/oven/a.ts', '@/packages/tool'],
  ['the home knows no app', 'home/a.ts', '../src/shared/ble'],
  ['the app knows no home', 'src/shell/a.ts', '../../home/world'],
])('%s', (_rule, path, from) => {
  // The imported modules do not exist in the folder; the path as written is enough for the rule.
  const {isFine, said} = lint({[path]: `export {it} from '${from}';\n`});
  expect(isFine).toBe(false);
  expect(said).toContain('noRestrictedImports');
});

test.each([
  ['src/entities/oven/a.ts', '../../pages/kettle'],
  ['src/entities/oven/a.ts', '../kettle/reduce'],
  ['src/entities/oven/a.ts', '..'],
  ['src/entities/oven/ui/a.ts', '../../kettle/reduce'],
])('a relative path is no way around them: from %s to %s', (path, from) => {
  // Both ways to import are tried, as a rule that knows only the static form would let `import()`
  // through.
  const texts = [`export {it} from '${from}';\n`, `export const load = () => import('${from}');\n`];
  for (const text of texts) expect(lint({[path]: text}).said).toContain('Leaves its folder');
});

test('imports go in no circle', () => {
  // The smallest circle: a needs b, and b needs a.
  const {isFine, said} = lint({
    'src/shared/lib/a.ts': "import {b} from './b';\n\nexport const a = () => b;\n",
    'src/shared/lib/b.ts': "import {a} from './a';\n\nexport const b = () => a;\n",
  });
  expect(isFine).toBe(false);
  expect(said).toContain('noImportCycles');
});

test('imports down the layers are fine', () => {
  const sources = ['@/entities/oven', '@/shared/ui/atoms', '../parts', './part'];
  // The index gives the names a0 to a3, because exporting one name four times would be an error of
  // its own.
  const text = sources.map((from, index) => `export {a${index}} from '${from}';\n`).join('');
  expect(lint({'src/pages/oven/ui/a.ts': text}).isFine).toBe(true);
});

test('a gap says that it is in pixels', () => {
  // The gap goes into the source as it stands, giving `mt={8}` or `mt="8px"`. Only the message is
  // looked at, so other complaints about the sample do not matter.
  const gapOf = (gap: string) =>
    lint({'src/pages/oven/ui/a.tsx': `export const Gap = () => <Box mt=${gap} />;\n`});
  expect(gapOf('{8}').said).toContain('A step of a scale, not pixels');
  expect(gapOf('"8px"').said).not.toContain('A step of a scale');
});
