import {endAll} from '../end-all';
import type {BackButton} from './types';

const INSIDE = 'inside the app';

let handlers: (() => boolean)[] = [];
let keepEntry = () => {}; // until somebody follows

export const backButton: BackButton = {
  // While there is something to go back from, the browser's history has an entry that its button can take.
  follow: screens => {
    keepEntry = () => {
      const canGoBack = handlers.length > 0 || screens.canGoBack();
      if (canGoBack && history.state !== INSIDE) history.pushState(INSIDE, '');
    };
    const goBack = () => {
      if (handlers.some(handle => handle())) keepEntry();
      else if (screens.canGoBack()) screens.goBack();
    };
    window.addEventListener('popstate', goBack);
    return endAll(screens.addListener('state', keepEntry), () =>
      window.removeEventListener('popstate', goBack),
    );
  },
  onPress: handler => {
    handlers = [handler, ...handlers];
    keepEntry();
    return () => {
      handlers = handlers.filter(other => other !== handler);
    };
  },
};
