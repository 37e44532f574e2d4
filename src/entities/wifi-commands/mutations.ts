import {type Bodies, commandsApi} from '@/shared/api';
import {mutationHook} from '@/shared/lib/query';

// Commands to appliances that the cloud is connected to. None reads anything again: whoever sends one reads the state.

export const usePostProgram = mutationHook({
  mutationFn: (body: Bodies['commandsMulticookerSetCookParametersRequest']) =>
    commandsApi.postV1CommandsCookParameters({commandsMulticookerSetCookParametersRequest: body}),
});

export const usePostStartProgram = mutationHook({
  mutationFn: (body: Bodies['commandsMulticookerStartCookRequest']) =>
    commandsApi.postV1CommandsStartCook({commandsMulticookerStartCookRequest: body}),
});

export const usePostStopProgram = mutationHook({
  mutationFn: (body: Bodies['commandsMulticookerStopCookRequest']) =>
    commandsApi.postV1CommandsStopCook({commandsMulticookerStopCookRequest: body}),
});

export const usePostParameters = mutationHook({
  mutationFn: (body: Bodies['commandsMulticookerSetOtherParametersRequest']) =>
    commandsApi.postV1CommandsOtherParameters({commandsMulticookerSetOtherParametersRequest: body}),
});

export const usePostKettleTemperature = mutationHook({
  mutationFn: (body: Bodies['commandsKettleSetWarmTemperatureRequest']) =>
    commandsApi.postV1CommandsKettleSetWarmTemperature({commandsKettleSetWarmTemperatureRequest: body}),
});

export const usePostKettleStartProgram = mutationHook({
  mutationFn: (body: Bodies['commandsKettleStartBoilRequest']) =>
    commandsApi.postV1CommandsKettleStartBoil({commandsKettleStartBoilRequest: body}),
});

export const usePostKettleStopProgram = mutationHook({
  mutationFn: (body: Bodies['commandsKettleStopRequest']) =>
    commandsApi.postV1CommandsKettleStop({commandsKettleStopRequest: body}),
});

export const usePostKettleSound = mutationHook({
  mutationFn: (body: Bodies['commandsKettleBuzzerRequest']) =>
    commandsApi.postV1CommandsKettleBuzzer({commandsKettleBuzzerRequest: body}),
});

export const usePostStartFirmwareUpdate = mutationHook({
  mutationFn: (userDeviceId: string) => commandsApi.postV1CommandsOtaDownload({userDeviceId}),
});

export const usePostInstallFirmwareUpdate = mutationHook({
  mutationFn: (userDeviceId: string) => commandsApi.postV1CommandsOtaApply({userDeviceId}),
});
