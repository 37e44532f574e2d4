export type Foreground = {
  isInFront(): boolean;
  /** Each time the app comes to the front (true) or leaves it (false). */
  onChange(listener: (isInFront: boolean) => void): () => void;
};
