import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useSyncExternalStore} from 'react';
import {endAll} from '@/shared/platform/end-all';
import {noop} from '../handlers';

/** Whether no other page lies over this one. What stands outside of all pages is never covered. */
export const useIsOnTop = () => {
  const page = useContext(NavigationContext);
  const follow = useCallback(
    (tell: () => void) =>
      page ? endAll(page.addListener('focus', tell), page.addListener('blur', tell)) : noop,
    [page],
  );
  return useSyncExternalStore(follow, () => page?.isFocused() ?? true);
};
