/*
 * Makes a hook of each order to an appliance, so that a component can send it. The functions from
 * `./requests` are passed on as they are, while the two firmware orders call the cloud here. None
 * names queries to wait for or to invalidate, so a caller who needs the new state has to read it.
 */
import {commandsApi} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';
import {
  setCookParameters,
  setKettleSound,
  setOtherParameters,
  setWarmTemperature,
  startBoil,
  startCook,
  stopCook,
  stopKettle,
} from './requests';

// For callers of their own: the app's pages order through `useLink`, which sends the same requests.
export const usePostProgram = mutationHook({mutationFn: setCookParameters});
export const usePostStartProgram = mutationHook({mutationFn: startCook});
export const usePostStopProgram = mutationHook({mutationFn: stopCook});
export const usePostParameters = mutationHook({mutationFn: setOtherParameters});
export const usePostKettleTemperature = mutationHook({mutationFn: setWarmTemperature});
export const usePostKettleStartProgram = mutationHook({mutationFn: startBoil});
export const usePostKettleStopProgram = mutationHook({mutationFn: stopKettle});
export const usePostKettleSound = mutationHook({mutationFn: setKettleSound});

// These two the app itself uses.
export const usePostStartFirmwareUpdate = mutationHook({
  // Takes the bare id, unlike the orders above, which take a whole body.
  mutationFn: (userDeviceId: string) => commandsApi.postV1CommandsOtaDownload({userDeviceId}),
});

/**
 * A separate order from the download, whose progress `readFirmwarePercent` reads.
 */
export const usePostInstallFirmwareUpdate = mutationHook({
  mutationFn: (userDeviceId: string) => commandsApi.postV1CommandsOtaApply({userDeviceId}),
});
