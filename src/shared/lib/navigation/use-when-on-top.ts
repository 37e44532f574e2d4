import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext} from 'react';

/**
 * For what moves on by itself, once an answer has come: it does so only from the page that asked. If another lies over it
 * by then, it waits until that has gone; if the page has gone, nothing happens. What a person presses needs none of this.
 */
export const useWhenOnTop = () => {
  const page = useContext(NavigationContext);
  return useCallback(
    (goOn: () => void) => {
      if (!page || page.isFocused()) return goOn();
      const stopWaiting = page.addListener('focus', () => {
        stopWaiting();
        goOn();
      });
    },
    [page],
  );
};
