/*
 * Shows when the next feeding comes, between two icons. The status NOT_AVAILABLE greys the icons
 * and puts a notice in place of the time; every other status, an unknown one included, shows the
 * given text as it stands.
 */
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

export type FeedStatusProps = {
  status: string;
  /** When the feeder feeds next. */
  textNextFeed: string;
};

export const FeedStatus = ({status, textNextFeed}: FeedStatusProps) => {
  const {disable} = useTheme().palette.text;
  const isAvailable = status !== 'NOT_AVAILABLE';
  // The icons are coloured by name, whereas the notice takes the value of `disable` from the
  // theme's palette.
  const color = isAvailable ? 'primary' : 'disable';
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={160}>
      <Icon name="IconFeed" size={48} color={color} />
      <Box flex={1} px="8px" alignItems="center" style={{gap: 4}}>
        {isAvailable ? (
          <>
            <Typography variant="caption1">Следующее кормлениe</Typography>
            <Typography variant="h1" textAlign="center">
              {textNextFeed}
            </Typography>
          </>
        ) : (
          <Typography variant="h1" textAlign="center" color={disable}>
            {'Устройство\nнедоступно'}
          </Typography>
        )}
      </Box>
      <Icon name="IconFeedBowl" size={48} color={color} />
    </Box>
  );
};
