import {createContext, useContext, useLayoutEffect, useRef, useState} from 'react';
import {useWindowDimensions} from 'react-native';
import type {Scrolled as Contract, UsePageWidth} from './types';

const Bar = createContext(0);

export const Scrolled: Contract = ({children}) => {
  const window = useWindowDimensions();
  const mark = useRef<HTMLElement>(null);
  const [bar, setBar] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another window is measured anew
  useLayoutEffect(() => {
    const content = mark.current?.parentElement; // unit tests have none
    const list = content?.parentElement;
    if (!list) return;
    const measure = () => list.offsetWidth - list.clientWidth;
    setBar(measure());
    // Until the window changes, its room stays free once a bar has shown: a narrower page may be so much shorter that it needs
    // none, and would go to and fro.
    const watch = new ResizeObserver(() => setBar(known => Math.max(known, measure())));
    watch.observe(content);
    return () => watch.disconnect();
  }, [window]);
  return (
    <Bar value={bar}>
      <span ref={mark} hidden />
      {children}
    </Bar>
  );
};

export const usePageWidth: UsePageWidth = () => useWindowDimensions().width - useContext(Bar);
