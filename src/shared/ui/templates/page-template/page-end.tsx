import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box} from '../../atoms';

/** Takes the place of a sheet that has nothing to offer: what stands above it ends above the phone's own buttons. */
export const PageEnd = () => <Box height={useSafeAreaInsets().bottom} />;
