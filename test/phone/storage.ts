/*
 * Keeps the app's stored data in two maps that live as long as one call's result, so each phone
 * starts empty. The database understands no SQL: a statement remembers its text, and its first
 * word decides what happens to the table.
 */
import type {Played} from './native-modules';

/** What the phone keeps for the app: secrets in its keystore, the rest in a table of SQLite. */
export const playStorage = (): Played => {
  const secrets = new Map<string, object>();
  const table = new Map<string, string>();

  class NativeDatabase {
    initSync() {}
    execSync() {}
    isInTransactionSync = () => false;
    /**
     * The library makes the statement first and has it filled in here, so the text must be set
     * before `runSync`.
     */
    prepareSync = (statement: NativeStatement, text: string) => void Object.assign(statement, {text});
  }
  /** Just those that the library has for its one table. */
  class NativeStatement {
    text = '';
    /**
     * Parameters come by position: 0 is the key, 1 the value.
     */
    runSync(_database: object, {0: key = '', 1: value = ''}: Record<number, string>) {
      const found = /^SELECT value/.test(this.text) ? table.get(key) : undefined;
      if (/^INSERT/.test(this.text)) table.set(key, value);
      if (/^DELETE/.test(this.text)) table.delete(key);
      // Compared with undefined so that a stored empty string still counts as a row.
      return {lastInsertRowId: 0, changes: 1, firstRowValues: found === undefined ? [] : [found]};
    }
    getColumnNamesSync = () => ['value'];
    stepSync = () => null;
    getAllSync = () => [];
    resetSync() {}
    finalizeSync() {}
  }

  return {
    ExpoSQLite: {NativeDatabase, NativeStatement, defaultDatabaseDirectory: '/data'},
    RNKeychainManager: {
      setGenericPasswordForOptions: async (
        {service}: {service: string},
        username: string,
        password: string,
      ) => {
        secrets.set(service, {service, username, password});
        return {service};
      },
      // Answers `false`, not null, where nothing is kept for the service.
      getGenericPasswordForOptions: async ({service}: {service: string}) => secrets.get(service) ?? false,
      resetGenericPasswordForOptions: async ({service}: {service: string}) => secrets.delete(service),
    },
  };
};
