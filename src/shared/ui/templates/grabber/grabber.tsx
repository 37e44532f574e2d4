import {Box} from '../../atoms';
import {useTheme} from '../../theme';

/** The bar at the top of a panel that lies on the page's lower edge. */
export const Grabber = ({spaceBelow}: {spaceBelow: number}) => (
  <Box alignItems="center" pt="8px" pb={`${spaceBelow}px`}>
    <Box width={52} height={4} borderRadius={2} backgroundColor={useTheme().palette.content.surface} />
  </Box>
);
