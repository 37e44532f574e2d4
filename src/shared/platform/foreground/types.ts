export type AppState = {
  isActive(): boolean;
  /** Each time the app comes to the front (true) or leaves it (false). */
  onChange(listener: (isActive: boolean) => void): () => void;
};
