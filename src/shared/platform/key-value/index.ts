import 'expo-sqlite/localStorage/install';
import type {KeyValueStore} from './types';

export const keyValue: KeyValueStore = {
  get: key => localStorage.getItem(key),
  set: (key, text) => localStorage.setItem(key, text),
  remove: key => localStorage.removeItem(key),
};
