import {endAll} from '../end-all';
import type {BackButton} from './types';

const INSIDE = 'inside the app';

let handlers: (() => boolean)[] = [];

export const backButton: BackButton = {
  // While there is a screen to go back to, the browser's history has an entry that its button can take.
  follow: screens => {
    const keepEntry = () => {
      if (screens.canGoBack() && history.state !== INSIDE) history.pushState(INSIDE, '');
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
    return () => {
      handlers = handlers.filter(other => other !== handler);
    };
  },
};
