/** The screens of the app, as the navigation's container tells of them. */
export type Screens = {
  getState(): Stack | undefined;
  canGoBack(): boolean;
  goBack(): void;
  addListener(event: 'state', listener: () => void): () => void;
};

/** Its screens up to `index`, the one on top; each may hold a stack of its own. */
export type Stack = {index?: number; routes: {state?: Stack}[]};

export type BackButton = {
  /** The button outside the app goes back one screen, until the end that this returns is called. */
  follow(screens: Screens): () => void;
  /** Asks at each press, the latest handler first; one that answers true has dealt with it. */
  onPress(handler: () => boolean): () => void;
};
