import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, SteadyLetters} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';

/** Floats above the list. */
export const SearchButton = ({onNearSearchPress}: {onNearSearchPress: () => void}) => (
  <Box position="absolute" zIndex={1} left={12} right={12} bottom={24 + useSafeAreaInsets().bottom}>
    <SteadyLetters>
      <Button size="large" color="additional" onPress={onNearSearchPress}>
        Найти доступные устройства
      </Button>
    </SteadyLetters>
  </Box>
);
