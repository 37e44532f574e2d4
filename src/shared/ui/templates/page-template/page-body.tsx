import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, type BoxProps} from '../../atoms';

/** What a page scrolls. It ends above the phone's own buttons. */
export const PageBody = (props: BoxProps) => (
  <Box flexGrow={1} p={12} pb={12 + useSafeAreaInsets().bottom} {...props} />
);
