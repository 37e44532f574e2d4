import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useRef} from 'react';

/**
 * For what moves on by itself, once an answer has come: it does so only from the page that asked. If another lies over it
 * by then, it waits until that has gone; if the page has gone, only `ifGone` happens, for news that the next page would have
 * told. What a person presses needs none of this.
 */
export const useWhenOnTop = () => {
  const page = useContext(NavigationContext);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return useCallback(
    (goOn: () => void, ifGone?: () => void) => {
      if (isGone.current) return ifGone?.();
      if (!page || page.isFocused()) return goOn();
      const stopWaiting = page.addListener('focus', () => {
        stopWaiting();
        goOn();
      });
    },
    [page],
  );
};
