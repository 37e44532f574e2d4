/*
 * Plays the phone that relays commands to appliances near it. A request names a user's device and
 * a command, with values as JSON in base64. The device leads to an appliance by its MAC address,
 * the command is translated to the appliance's own name, and the answer goes back packed the same
 * way.
 */
import {setTimeout as delay} from 'node:timers/promises';
import type {Values} from './catalogue/layout';
import {deviceOf} from './devices';
import type {Operations} from './operation';

/** What the gateway phone understands, with the appliances' own commands. */
const commands: Record<string, string> = {
  getProgram: 'GetFullProgram',
  setProgram: 'SetFullProgram',
  setProgram420: 'SetFullProgram',
  startProgram: 'Start',
  stopProgram: 'Stop',
  setSound: 'SetisSound',
  setBlock: 'SetisBlocked',
  setAroma: 'SetisAroma',
  setTime: 'SetCurrentTime',
  getSound: 'GetisSound',
  getRadio: 'GetFullRadio',
  stopRadio: 'StopRadio',
  setVolume: 'SetRadioVolume',
  getSavedFrequency: 'GetSavedFrequency',
  saveRadioStation: 'SaveRadioStation',
  startRadioFrequency: 'StartRadiowithRadioFrequency',
  startRadioStation: 'StartRadiowithRadioStation',
  startAutoSearch: 'StartRadioAutoSearch',
  stopAutoSearch: 'StopRadioAutoSearch',
  getPalettes: 'GetPalettes',
  setPatelle: 'SetPalette',
  savePalette: 'SavePalette',
  getColorScheme: 'GetColorScheme',
  setColorScheme: 'SetColorScheme',
  getNightLightChangeTime: 'GetNightLightChangeTime',
  setNightLightChangeTime: 'SetNightLightChangeTime',
};

/** An oven is told each thing by itself. */
const ovenCommands: Record<string, string> = {
  setProgram: 'SetProgram',
  setTemperature: 'SetTemperature',
  setHeating: 'SetisHeating',
  getCookingTime: 'GetCookingTime',
  setCookingTime: 'SetCookingTime',
  setDelayTime: 'SetDelayedTime',
  setHeaterPosition: 'SetHeaterPosition',
  setGrill: 'SetisGrill',
  setConvection: 'SetisConvection',
  getLight: 'GetisLight',
  setLight: 'SetisLight',
  getAutoLight: 'GetisAutoLight',
  setAutoLight: 'SetisAutoLight',
};

/** Another phone near the appliances carries the commands out. Without an answer from the appliance it has none. */
export const gateway: Operations = {
  'POST /v1/gateways/rpc': async ({world, user, body}) => {
    // The wait comes before any lookup, so what counts is the state after it: an appliance that
    // went out of reach meanwhile doesn't answer. With ref false the timer doesn't keep the
    // process running.
    await delay(world.cloud.gatewayTakes(body.command), undefined, {ref: false});
    const {macAddress, categoryType} = deviceOf(user, body.userDeviceId);
    const appliance = world.appliances.find(({address}) => address === macAddress);
    // The oven's names go first and the common ones fill the gaps: setProgram is SetProgram for an
    // oven and SetFullProgram for others, while startProgram is Start for both.
    const own = categoryType === 'OVEN' ? ovenCommands[body.command] : undefined;
    const command = own ?? commands[body.command];
    // An unknown command looks the same to the caller as an appliance out of reach: an object with
    // no body.
    if (!appliance?.isInReach || !command) return {};
    const answer = appliance.carryOut?.(command, fromBase64(body.body));
    // An appliance that returns nothing still gives a body, "{}" in base64, which sets it apart
    // from no answer.
    return {body: Buffer.from(JSON.stringify(answer ?? {})).toString('base64')};
  },
};

/**
 * Commands without values may come with no body, which is read as no values.
 */
function fromBase64(text: string): Values {
  return text ? JSON.parse(Buffer.from(text, 'base64').toString()) : {};
}
