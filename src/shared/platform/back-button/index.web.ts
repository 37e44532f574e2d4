import {endAll} from '../end-all';
import type {BackButton, Stack} from './types';

let handlers: (() => boolean)[] = [];
let keepEntries = () => {}; // until somebody follows

/**
 * In the browser's history the app has an entry for each step that leads back, made when somebody presses something. Its
 * button passes over all entries of a page that makes one by itself, and so would leave the app.
 */
export const backButton: BackButton = {
  follow: screens => {
    const stepsBack = () => handlers.length + depthOf(screens.getState());
    let place = placeNow();
    keepEntries = () => {
      while (place < stepsBack()) {
        place += 1;
        history.pushState(place, '');
      }
    };
    const goBack = () => {
      const hasGoneBack = placeNow() < place;
      place = placeNow();
      if (!hasGoneBack) return; // what the Forward button leads to has gone
      if (!handlers.some(handle => handle())) {
        // When the app's own buttons have led back, entries are left over.
        if (!screens.canGoBack()) return history.go(-1 - place);
        screens.goBack();
      }
      // A screen that stays needs its entry again. It still lies ahead.
      if (place < stepsBack()) history.go(stepsBack() - place);
    };
    window.addEventListener('popstate', goBack);
    return endAll(screens.addListener('state', keepEntries), () =>
      window.removeEventListener('popstate', goBack),
    );
  },
  onPress: handler => {
    handlers = [handler, ...handlers];
    keepEntries();
    return () => {
      handlers = handlers.filter(other => other !== handler);
    };
  },
};

/** How many of the app's entries lie behind the present one; after a reload, too. */
const placeNow = () => Number(history.state) || 0;

/** How often one can go back from the screen on top. */
const depthOf = ({index = 0, routes}: Stack = {routes: []}): number =>
  routes.slice(0, index + 1).reduce((depth, {state}) => depth + depthOf(state), index);
