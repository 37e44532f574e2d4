import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';

export type ListFooterProps = {onNoDevicePress: () => void; onStorePress: () => void};

/** Leaves room for the button that floats above the end of the list. */
export const ListFooter = ({onNoDevicePress, onStorePress}: ListFooterProps) => (
  <Box mt={44} mb={76} pb={16 + useSafeAreaInsets().bottom} style={{gap: 8}}>
    <Button size="large" variant="text" color="additional" onPress={onNoDevicePress}>
      Моего устройства нет в списке
    </Button>
    <Button size="large" onPress={onStorePress}>
      В магазин Corvane
    </Button>
  </Box>
);
