/** Text under a key, kept on the phone. Writes land in call order. */
export type KeyValueStore = {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
};
