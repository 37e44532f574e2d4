/*
 * Joins the live state of one air cleaner with the commands that switch it.
 */
import {useThrottle} from '@/shared/lib/rate-limit';
import {sendDataPoints, useTuyaDeviceState} from '../device-state';
import {readAirCleaner} from './air-cleaner';

/** The appliance needs its time between two changes of its power. */
const POWER_PAUSE_MS = 5500;

export const useAirCleaner = ({tuyaDeviceId}: {tuyaDeviceId: string}) => {
  const device = useTuyaDeviceState(tuyaDeviceId);
  // Start and stop share one throttle, so a stop soon after a start falls under the same pause.
  const setPower = useThrottle((isOn: boolean) => sendDataPoints(device, {switch: isOn}), POWER_PAUSE_MS);
  return {
    ...readAirCleaner(device),
    commands: {start: () => setPower(true), stop: () => setPower(false)},
  };
};
