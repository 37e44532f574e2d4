import {type NativeMethods, readNativeMethods} from './native-methods';
import type {Realm} from './realm';

/** What native modules do, by module and method. What else they offer answers nothing. */
export type Played = Record<string, Record<string, unknown>>;

/** What was asked for and answered nothing, by module. Much of it rightly so: a journey tells of it only when it fails. */
export type Unplayed = Map<string, Set<string>>;

/** Libraries look whether these are there. */
const lookedFor = ['forceTouchAvailable'];

const declared = readNativeMethods();

/**
 * `nativeModuleProxy` and `expo`, by which the app reaches the phone. They offer what the libraries declare: anything else is
 * undefined on a phone, and complained of here.
 */
export const createNativeModules = (
  app: Realm,
  complain: (text: string) => void,
  unplayed: Unplayed,
  played: Played,
) => {
  const create = (name: string, methods: NativeMethods, base: object) => {
    const module: Record<string, unknown> = Object.create(base);
    const noted = (method: string, act?: () => unknown) =>
      act &&
      app.give(() => {
        unplayed.set(name, (unplayed.get(name) ?? new Set()).add(method));
        return act();
      });
    for (const [method, kind] of Object.entries(methods))
      module[method] = kind === 'class' ? class extends EventEmitter {} : noted(method, silent[kind]);
    module.getConstants = noted('getConstants', () => ({}));
    for (const [method, act] of Object.entries(played[name] ?? {})) {
      if (typeof act === 'function' && !(method in module)) throw new Error(`${name} declares no ${method}`);
      module[method] = methods[method] === 'class' ? act : app.give(act);
    }
    const strict = new Proxy(module, {
      get: (_, method) => {
        if (typeof method === 'string' && !(method in module) && !lookedFor.includes(method))
          complain(`The native module ${name} has no ${method}`);
        return module[method as string];
      },
    });
    return Object.create(strict); // libraries write on it
  };

  const offer = (modules: Record<string, NativeMethods>, base: object) => {
    const made: Record<string, object> = {};
    return new Proxy(made, {
      get: (_, name: string) => {
        const methods = Object.hasOwn(modules, name) && modules[name];
        if (methods) made[name] ??= create(name, methods, base);
        return made[name];
      },
    });
  };

  return {
    nativeModuleProxy: offer(declared.modules, {}),
    expo: {
      EventEmitter,
      SharedObject: EventEmitter,
      SharedRef: EventEmitter,
      NativeModule: EventEmitter,
      modules: offer(declared.expoModules, EventEmitter.prototype),
      getViewConfig: () => app.give({validAttributes: {}, directEventTypes: {}}),
    },
  };
};

const silent = {promise: async () => null, function: () => undefined, value: undefined};

/** Expo's modules and their classes all descend from it. They never have news here. */
class EventEmitter {
  addListener() {
    return {remove: () => undefined};
  }
}
