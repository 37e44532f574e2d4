import {Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {formatTimer, GaugeStatus, StatusCard, type StatusCardProps} from '../status-ring';
import {elapsedShare} from './elapsed-share';
import {Heater} from './heater';

export type CookingStatusProps = StatusCardProps & {
  /** What the countdown began with: minutes, or seconds when `isResolutionSeconds`. */
  cookingTime?: number;
  timeHours?: number;
  timeMinutes?: number;
  timeSeconds?: number;
  isResolutionSeconds?: boolean;
  temperature?: number;
};

/** What a cooking appliance is doing; "fillTimer" needs the time that is left and `cookingTime`. */
export const CookingStatus = (props: CookingStatusProps) => (
  <StatusCard {...props} gauge={<Countdown {...props} />} />
);

const Countdown = ({statusText, temperature, ...time}: CookingStatusProps) => {
  const {text} = useTheme().palette;
  const share = elapsedShare(time);
  if (share === undefined) return null;
  return (
    <GaugeStatus share={share} badge={!!temperature && <Heater temperature={temperature} />}>
      <Typography variant="caption1" color={text.tertiary} textAlign="center">
        {statusText}
      </Typography>
      <Typography variant="h0">{formatTimer(time.timeHours, time.timeMinutes, time.timeSeconds)}</Typography>
    </GaugeStatus>
  );
};
