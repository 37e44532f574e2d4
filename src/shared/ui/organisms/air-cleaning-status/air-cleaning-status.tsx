/*
 * Shows the state of an air cleaner as a StatusCard whose gauge is filled by the filter's
 * percentage. The same props go to the card and to the gauge, and the gauge picks out the status
 * text and the time left.
 */
import {Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {formatTimer, GaugeStatus, StatusCard, type StatusCardProps} from '../status-ring';
import {Filter} from './filter';

export type AirCleaningStatusProps = Omit<StatusCardProps, 'delayedSeconds'> & {
  /** What is left until the cleaner switches itself off. */
  timeHours?: number;
  /**
   * The timer is left out when hours and minutes are both zero or absent.
   */
  timeMinutes?: number;
  /** Percent. */
  filter?: number;
};

/** What an air cleaner is doing; "fillTimer" shows its filter and needs `filter`. */
export const AirCleaningStatus = (props: AirCleaningStatusProps) => (
  <StatusCard {...props} gauge={<FilterGauge {...props} />} />
);

const FilterGauge = ({filter, statusText, timeHours, timeMinutes}: AirCleaningStatusProps) => {
  const {text} = useTheme().palette;
  // Zero passes this check and draws an empty gauge; only null and undefined draw none.
  if (filter == null) return null;
  // The gauge takes 0 to 1, so 150 fills it as 100 does, while the badge still prints the number
  // as given.
  const share = Math.min(Math.max(filter / 100, 0), 1);
  return (
    <GaugeStatus share={share} badge={<Filter percentage={filter} />}>
      <Typography variant="caption1">Качество воздуха</Typography>
      <Typography variant="title2" color={text.tertiary} textAlign="center">
        {statusText}
      </Typography>
      {!!(timeHours || timeMinutes) && (
        <Typography variant="h0">{formatTimer(timeHours, timeMinutes)}</Typography>
      )}
    </GaugeStatus>
  );
};
