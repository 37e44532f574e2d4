import type {SecureStorage} from './types';

/** A database of its own, apart from localStorage: what dumps the settings never dumps the secrets. The page opens it. */
declare let secretsDatabase: Promise<IDBDatabase>;
declare const openSecrets: () => Promise<IDBDatabase>;

/** Of which services the database has a secret, as far as the app knows. */
const kept = new Set<string>();

/**
 * What the browser refuses to write, since the disk is full or it keeps nothing at all, lasts as long as this page. So does
 * everything in unit tests, which have no database.
 */
const unwritten = new Map<string, string>();

export const secureStorage: SecureStorage = {
  set: (service, _account, secret) => write(service, secret),
  get: async service => {
    const early = unwritten.get(service);
    if (early !== undefined) return early || null;
    const secret = await run('readonly', secrets => secrets.get(service)).catch(() => null);
    if (secret) kept.add(service);
    return secret || null;
  },
  remove: service => write(service, ''),
};

async function write(service: string, secret: string) {
  try {
    await run('readwrite', secrets => (secret ? secrets.put(secret, service) : secrets.delete(service)));
    unwritten.delete(service);
    if (secret) kept.add(service);
    else kept.delete(service);
  } catch {
    unwritten.set(service, secret);
  }
}

type Act = (secrets: IDBObjectStore) => IDBRequest;

async function run(mode: IDBTransactionMode, act: Act) {
  const database = secretsDatabase;
  try {
    return await ask(await database, mode, act);
  } catch {
    // Safari closes it for a tab in the background, and every browser when somebody clears the site's data.
    if (secretsDatabase === database) secretsDatabase = reopen();
    return ask(await secretsDatabase, mode, act);
  }
}

// Safari keeps a page that was left, with whatever it was doing. One that held the secrets for writing would let nobody
// read them, and the app would not start again: who only reads says so.
const ask = (database: IDBDatabase, mode: IDBTransactionMode, act: Act) =>
  new Promise<string | undefined>((done, fail) => {
    const transaction = database.transaction('secrets', mode);
    const request = act(transaction.objectStore('secrets'));
    transaction.oncomplete = () => done(request.result);
    transaction.onabort = () => fail(transaction.error); // a full disk says so only now
  });

/** Safari may refuse it to this page from then on, and then much else hangs, too: only a new page helps. */
const reopen = () =>
  openSecrets().catch(refusal => {
    if (kept.size === 0) throw refusal; // nobody has signed in: what is being typed stays
    location.reload();
    return new Promise<never>(() => {}); // nor is anybody signed out meanwhile
  });
