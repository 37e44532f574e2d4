import type {SecureStorage} from './types';

/** A database of its own, apart from localStorage: what dumps the settings never dumps the secrets. The page opens it. */
declare const secretsOpening: IDBOpenDBRequest | undefined;

const inDatabase: SecureStorage = {
  set: async (service, _account, secret) => void (await run(secrets => secrets.put(secret, service))),
  get: service => run<string | undefined>(secrets => secrets.get(service)).then(orNull, () => null),
  remove: async service => void (await run(secrets => secrets.delete(service))),
};

const memory = new Map<string, string>();

const inMemory: SecureStorage = {
  set: async (service, _account, secret) => void memory.set(service, secret),
  get: async service => orNull(memory.get(service)),
  remove: async service => void memory.delete(service),
};

/** Unit tests have no page. */
export const secureStorage = typeof secretsOpening === 'undefined' ? inMemory : inDatabase;

async function run<Answer>(act: (secrets: IDBObjectStore) => IDBRequest) {
  // No wait where none is needed: the first screen hangs on the first answer.
  const database = opening().readyState === 'done' ? opening().result : await answer<IDBDatabase>(opening());
  return answer<Answer>(act(database.transaction('secrets', 'readwrite').objectStore('secrets')));
}

function opening() {
  return secretsOpening as IDBOpenDBRequest;
}

function answer<Answer>(request: IDBRequest) {
  return new Promise<Answer>((done, fail) => {
    request.addEventListener('success', () => done(request.result));
    request.addEventListener('error', () => fail(request.error));
  });
}

function orNull(secret: string | undefined) {
  return secret || null;
}
