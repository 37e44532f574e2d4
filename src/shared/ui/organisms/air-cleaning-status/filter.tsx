import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';

/** A badge with what is left of a filter. */
export const Filter = ({percentage}: {percentage: number}) => (
  <Box width={64} height={64} alignItems="center" justifyContent="flex-end" pb="5px">
    <Box
      width={60}
      height={60}
      borderRadius={30}
      pt={10}
      alignItems="center"
      style={{borderWidth: 5, borderColor: useTheme().palette.status.error}}
    >
      <Typography variant="caption2">Фильтр</Typography>
      <Typography variant="text2">{percentage}%</Typography>
    </Box>
  </Box>
);
