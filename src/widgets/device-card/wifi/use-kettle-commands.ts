import {
  usePostKettleStartProgram,
  usePostKettleStopProgram,
  usePostKettleTemperature,
} from '@/entities/wifi-commands';
import {apiErrorGuard} from '@/shared/api';
import type {KettleCommand} from './kettle-state';

const options = {onError: apiErrorGuard()};

/** Sends what a press on the power button asks for; `onError` hears of a command that the cloud did not take. */
export const useKettleCommands = (userDeviceId: string) => {
  const start = usePostKettleStartProgram(options);
  const heat = usePostKettleTemperature(options);
  const stop = usePostKettleStopProgram(options);
  return (command: KettleCommand, onError: () => void) => {
    if (command.name === 'stop') return stop.mutate({userDeviceId}, {onError});
    const {warmTemperature} = command;
    if (command.name === 'heat') return heat.mutate({userDeviceId, warmTemperature}, {onError});
    start.mutate({userDeviceId, warmTemperature, boilingDuration: command.boilingDuration}, {onError});
  };
};
