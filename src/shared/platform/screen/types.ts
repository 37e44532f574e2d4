export type Screen = {
  /** Keeps the display lit until the answer is called. */
  keepAwake(): () => void;
  hideSplash(): void;
  /** For whatever the system draws by itself: dialogs and their fields. */
  setTheme(name: 'light' | 'dark'): void;
};
