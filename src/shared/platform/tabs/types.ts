/** The browser's other tabs, which run the app over the same storage. A phone has none. */
export type Tabs = {
  /** Waits until no tab runs this task. */
  inTurn<Result>(task: string, run: () => Promise<Result>): Promise<Result>;
  /** Acts unless another tab has, and still holds the task. This one holds it until the answer is called. */
  claim(task: string, act: () => void): () => void;
  /** Tells the others that somebody has signed in or out. */
  tellUserChanged(): void;
  /** From now on the app begins anew when another tab tells so. */
  followUser(): void;
  /** Hears what another tab keeps under this key from now on; null when it has removed that. */
  followKept(key: string, listener: (text: string | null) => void): void;
};
