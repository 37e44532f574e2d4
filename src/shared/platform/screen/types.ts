export type Screen = {
  /** Keeps the display lit until the answer is called. */
  keepAwake(): () => void;
  /** From the start until there is something to see. Without it the phone shows the app's first, empty drawing. */
  keepSplash(): void;
  hideSplash(): void;
  /** For whatever the system draws by itself: dialogs and their fields. */
  setTheme(name: 'light' | 'dark'): void;
};
