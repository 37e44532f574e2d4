/*
 * Gives a form its page and padding; the bottom inset is added to 24, so an inset of 34 makes 58.
 */
import type {ReactNode} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {PageTemplate} from '@/shared/ui/templates';

/** Around either form. */
export const DelayTimerPage = ({children}: {children: ReactNode}) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate
      backgroundVariant="primary"
      style={{paddingTop: 16, paddingHorizontal: 12, paddingBottom: 24 + bottom}}
    >
      {children}
    </PageTemplate>
  );
};
