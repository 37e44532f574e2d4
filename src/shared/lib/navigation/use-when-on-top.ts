import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useRef} from 'react';
import {noop} from '../handlers';

/**
 * For what moves on by itself, once an answer has come: it does so only from the page that asked. If another lies over it
 * by then, it waits until that has gone; if the page has gone, only `ifGone` happens, for news that the next page would have
 * told. What a person presses needs none of this.
 */
export const useWhenOnTop = () => {
  const page = useContext(NavigationContext);
  const isGone = useRef(false);
  /** What happens if the page goes before it is on top again. */
  const unheard = useRef(new Set<() => void>());
  useEffect(() => {
    isGone.current = false;
    const news = unheard.current;
    return () => {
      isGone.current = true;
      for (const tell of news) tell();
      news.clear();
    };
  }, []);
  return useCallback(
    (goOn: () => void, ifGone: () => void = noop) => {
      if (isGone.current) return ifGone();
      if (!page || page.isFocused()) return goOn();
      unheard.current.add(ifGone);
      const stopWaiting = page.addListener('focus', () => {
        stopWaiting();
        unheard.current.delete(ifGone);
        goOn();
      });
    },
    [page],
  );
};
