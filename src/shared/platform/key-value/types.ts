/** Text under a key, kept on the phone. Writes land in call order. */
export type KeyValueStore = {
  /** A failed read counts as nothing kept. */
  get(key: string): string | null;
  /** What cannot be kept is gone with the app's run. */
  set(key: string, text: string): void;
  remove(key: string): void;
};
