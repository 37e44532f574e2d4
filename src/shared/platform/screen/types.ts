export type Screen = {
  /** Keeps the display lit until the answer is called. */
  keepAwake(): () => void;
  hideSplash(): void;
};
