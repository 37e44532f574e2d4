/**
 * Values that only the appliances and the gateway know. All of them are assumed, and to be confirmed on the appliance.
 */

/** The gateway's names for the commands of the catalogue. */
export const gatewayCommands: Record<string, string> = {
  GetFullProgram: 'getProgram',
  SetFullProgram: 'setProgram',
  SetProgram: 'setProgram',
  Start: 'startProgram',
  Stop: 'stopProgram',
  GetisSound: 'getSound',
  SetisSound: 'setSound',
  SetisBlocked: 'setBlock',
  SetisAroma: 'setAroma',
  SetCurrentTime: 'setTime',

  GetPalettes: 'getPalettes',
  SetPalette: 'setPalette',
  SavePalette: 'savePalette',
  GetColorScheme: 'getColorScheme',
  SetColorScheme: 'setColorScheme',
  GetNightLightChangeTime: 'getNightLightChangeTime',
  SetNightLightChangeTime: 'setNightLightChangeTime',

  GetFullRadio: 'getRadio',
  StopRadio: 'stopRadio',
  SetRadioVolume: 'setVolume',
  GetSavedFrequency: 'getSavedFrequency',
  SaveRadioStation: 'saveRadioStation',
  StartRadiowithRadioFrequency: 'startRadioFrequency',
  StartRadiowithRadioStation: 'startRadioStation',
  StartRadioAutoSearch: 'startAutoSearch',
  StopRadioAutoSearch: 'stopAutoSearch',

  GetCookingTime: 'getCookingTime',
  SetCookingTime: 'setCookingTime',
  SetDelayedTime: 'setDelayTime',
  SetTemperature: 'setTemperature',
  SetHeaterPosition: 'setHeaterPosition',
  SetisHeating: 'setHeating',
  SetisGrill: 'setGrill',
  SetisConvection: 'setConvection',
  GetisLight: 'getLight',
  SetisLight: 'setLight',
  GetisAutoLight: 'getAutoLight',
  SetisAutoLight: 'setAutoLight',
};

/** How often the state of an appliance is read through the cloud, in ms. */
export const UPDATE_STATE_INTERVAL = 3000;
