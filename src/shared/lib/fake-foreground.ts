import {foreground} from '@/shared/platform/foreground';

/** For tests: returns what puts the app away (false), and brings it back. */
export const createFakeForeground = () => {
  const listeners = new Set<(isInFront: boolean) => void>();
  let isInFront = true;
  jest.spyOn(foreground, 'isInFront').mockImplementation(() => isInFront);
  jest.spyOn(foreground, 'onChange').mockImplementation(listener => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  return (next: boolean) => {
    isInFront = next;
    for (const listener of [...listeners]) listener(next);
  };
};
