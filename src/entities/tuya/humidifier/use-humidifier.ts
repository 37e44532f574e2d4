/*
 * Joins what is read from the device's state with start and stop, which both write the single
 * `switch` data point.
 */
import {sendDataPoints, useTuyaDeviceState} from '../device-state';
import {readHumidifier} from './humidifier';

export const useHumidifier = ({tuyaDeviceId}: {tuyaDeviceId: string}) => {
  const device = useTuyaDeviceState(tuyaDeviceId);
  return {
    ...readHumidifier(device),
    commands: {
      start: () => sendDataPoints(device, {switch: true}),
      stop: () => sendDataPoints(device, {switch: false}),
    },
  };
};
