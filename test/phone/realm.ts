import {types} from 'node:util';
import {createContext, runInContext} from 'node:vm';
import {forgetWhatHermesLacks} from '../hermes-lacks';

/** Node.js's engine brings these into every realm, Hermes does not. */
const ofNode = ['console', 'WebAssembly', 'SharedArrayBuffer', 'Atomics'];

/** JavaScript as an app on a phone has it: no Node.js, no browser, nothing that Hermes lacks. */
export const createRealm = (name: string) => {
  const context = createContext({}, {name});
  const run = (code: string, filename = name) => runInContext(code, context, {filename});
  run(forgetWhatHermesLacks);
  const global = run('globalThis');
  for (const own of ofNode) delete global[own];
  // Hermes has these by itself, too.
  Object.assign(global, {
    atob,
    btoa,
    TextEncoder: class {
      encode = (text = '') => global.Uint8Array.from(Buffer.from(text));
    },
  });

  /** What comes from outside is built anew of this realm's own objects: libraries ask for their prototypes. */
  const give = (value: unknown): unknown => {
    const isOwn = value instanceof global.Object;
    if (isOwn || value === null || !/object|function/.test(typeof value)) return value;
    if (typeof value === 'function') return (...values: unknown[]) => give(value(...values));
    if (types.isPromise(value))
      return new global.Promise((done: (value: unknown) => void, fail: (error: unknown) => void) =>
        value.then(
          answer => done(give(answer)),
          error => fail(give(error)),
        ),
      );
    if (types.isNativeError(value)) return new global.Error(value.message);
    if (Array.isArray(value)) return global.Array.from(value, give);
    const copy = new global.Object();
    for (const [key, own] of Object.entries(value as object)) copy[key] = give(own);
    return copy;
  };

  return {context, global, run, give};
};

export type Realm = ReturnType<typeof createRealm>;
