import {useWindowDimensions} from 'react-native';
import {Box, Typography} from '@/shared/ui/atoms';

/** Stands where a map would. On a short phone it leaves room for the buttons below. */
export const VacuumCleanerMap = () => (
  <Box
    minHeight={Math.min(453, useWindowDimensions().height - BELOW)}
    justifyContent="flex-end"
    px={12}
    py={12}
    style={{gap: 4}}
  >
    <Typography variant="title1">Запустите автоматическую уборку</Typography>
    <Typography variant="text2">Пылесос построит карту помещения во время первой уборки</Typography>
  </Box>
);

/** The header, the figures and the buttons. */
const BELOW = 330;
