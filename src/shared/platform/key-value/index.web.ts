/*
 * Keeps text in the browser's storage, or in a map where there is none.
 */
import {forgiving} from './forgiving';

const memory = new Map<string, string>();

/**
 * Storage that throws when it is looked up doesn't lead here: the read then gives null.
 */
const inMemory = {
  getItem: (key: string) => memory.get(key) ?? null,
  setItem: (key: string, text: string) => void memory.set(key, text),
  removeItem: (key: string) => void memory.delete(key),
};

/** Unit tests have no localStorage. */
export const keyValue = forgiving(() => globalThis.localStorage ?? inMemory);
