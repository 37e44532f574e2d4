import {NavigationContext} from '@react-navigation/native';
import {act} from '@testing-library/react-native';
import type {ContextType, PropsWithChildren} from 'react';

/** For unit tests: a screen without its stack, which another one can cover. */
export const fakeScreen = () => {
  let isFocused = true;
  const listeners = {focus: new Set<() => void>(), blur: new Set<() => void>()};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: 'focus' | 'blur', listener: () => void) => {
      listeners[event].add(listener);
      return () => listeners[event].delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;

  return {
    /** What is on the screen gets this round it. */
    wrapper: (props: PropsWithChildren) => <NavigationContext.Provider value={navigation} {...props} />,
    cover: (isCovered: boolean) =>
      act(() => {
        isFocused = !isCovered;
        for (const listener of listeners[isCovered ? 'blur' : 'focus']) listener();
      }),
  };
};
