import type {KeyValueStore} from './types';

const memory = new Map<string, string>();

// Where there is no localStorage (unit tests, a browser that forbids it) the texts last as long as the page.
const storage = globalThis.localStorage ?? {
  getItem: (key: string) => memory.get(key) ?? null,
  setItem: (key: string, text: string) => void memory.set(key, text),
  removeItem: (key: string) => void memory.delete(key),
};

export const keyValue: KeyValueStore = {
  get: key => storage.getItem(key),
  set: (key, text) => storage.setItem(key, text),
  remove: key => storage.removeItem(key),
};
