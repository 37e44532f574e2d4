import {type Bodies, commandsApi} from '@/shared/api';

// Commands to appliances that the cloud is connected to. None reads anything again: whoever sends one reads the state.

export const setCookParameters = (body: Bodies['commandsMulticookerSetCookParametersRequest']) =>
  commandsApi.postV1CommandsCookParameters({commandsMulticookerSetCookParametersRequest: body});

export const startCook = (body: Bodies['commandsMulticookerStartCookRequest']) =>
  commandsApi.postV1CommandsStartCook({commandsMulticookerStartCookRequest: body});

export const stopCook = (body: Bodies['commandsMulticookerStopCookRequest']) =>
  commandsApi.postV1CommandsStopCook({commandsMulticookerStopCookRequest: body});

/** The lock of any appliance, and the sound of a multicooker. */
export const setOtherParameters = (body: Bodies['commandsMulticookerSetOtherParametersRequest']) =>
  commandsApi.postV1CommandsOtherParameters({commandsMulticookerSetOtherParametersRequest: body});

export const setWarmTemperature = (body: Bodies['commandsKettleSetWarmTemperatureRequest']) =>
  commandsApi.postV1CommandsKettleSetWarmTemperature({commandsKettleSetWarmTemperatureRequest: body});

export const startBoil = (body: Bodies['commandsKettleStartBoilRequest']) =>
  commandsApi.postV1CommandsKettleStartBoil({commandsKettleStartBoilRequest: body});

export const stopKettle = (body: Bodies['commandsKettleStopRequest']) =>
  commandsApi.postV1CommandsKettleStop({commandsKettleStopRequest: body});

export const setKettleSound = (body: Bodies['commandsKettleBuzzerRequest']) =>
  commandsApi.postV1CommandsKettleBuzzer({commandsKettleBuzzerRequest: body});
