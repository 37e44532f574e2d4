import {Box, Typography} from '@/shared/ui/atoms';

/** Stands where a map would. */
export const VacuumCleanerMap = () => (
  <Box height={453} justifyContent="flex-end" px={12} pb={12} style={{gap: 4}}>
    <Typography variant="title1">Запустите автоматическую уборку</Typography>
    <Typography variant="text2">Пылесос построит карту помещения во время первой уборки</Typography>
  </Box>
);
