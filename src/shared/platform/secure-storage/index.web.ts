import type {SecureStorage} from './types';

/** A database of its own, apart from localStorage: what dumps the settings never dumps the secrets. The page opens it. */
declare const secretsDatabase: Promise<IDBDatabase>;

const inDatabase: SecureStorage = {
  set: async (service, _account, secret) =>
    void (await run('readwrite', secrets => secrets.put(secret, service))),
  get: service =>
    run<string | undefined>('readonly', secrets => secrets.get(service)).then(orNull, () => null),
  remove: async service => void (await run('readwrite', secrets => secrets.delete(service))),
};

const memory = new Map<string, string>();

const inMemory: SecureStorage = {
  set: async (service, _account, secret) => void memory.set(service, secret),
  get: async service => orNull(memory.get(service)),
  remove: async service => void memory.delete(service),
};

/** Unit tests have no page. */
export const secureStorage = typeof secretsDatabase === 'undefined' ? inMemory : inDatabase;

// Safari keeps a page that was left, with whatever it was doing. One that held the secrets for writing would let nobody
// read them, and the app would not start again: who only reads says so.
async function run<Answer>(
  mode: IDBTransactionMode,
  act: (secrets: IDBObjectStore) => IDBRequest,
): Promise<Answer> {
  const database = await secretsDatabase;
  const request = act(database.transaction('secrets', mode).objectStore('secrets'));
  return new Promise((done, fail) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => fail(request.error);
  });
}

function orNull(secret: string | undefined) {
  return secret || null;
}
