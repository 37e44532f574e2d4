import {readDeviceListAgain} from '@/entities/device';
import {tellToTryLater} from '@/shared/lib/snack';
import {endOrder, fetchTuyaDevice, isUnreported, orderValues, rename, type TuyaOrder} from '../device-state';
import {TuyaSDK} from '../sdk';
import type {TuyaReading, TuyaValues} from './reading';
import {sendInTurn} from './turns';
import type {Manners} from './types';

/** How long the platform may take to answer, and the device after that to report what it has changed. */
const ANSWER_MS = 10_000;
const REPORT_MS = 3000;

/**
 * Sets data points by key. What the device does not have is left out. The values show at once; if the device is not told
 * them, or doesn't take them, its own show again.
 */
export const giveOrder = async <Key extends string>(
  {encode, pauses}: Manners<Key>,
  devId: string,
  reading: TuyaReading<Key>,
  values: TuyaValues<Key>,
) => {
  const encoded = encodeValues(values, reading, encode);
  const command = rename(encoded, reading.ids);
  if (Object.keys(command).length === 0) return;
  const ordered = {deviceId: devId, values: rename(encoded, reading.dpMap)};
  orderValues(ordered);
  const send = () => sendOrder(command, ordered);
  const [key, pause] = Object.entries<number>({...pauses}).find(([paused]) => paused in encoded) ?? [];
  await (pause ? sendInTurn(`${devId} ${key}`, pause, {send, ordered}) : send());
};

/** The values in the device's own form. */
const encodeValues = <Key extends string>(
  values: TuyaValues<Key>,
  {dpMap, schema}: TuyaReading<Key>,
  encode: Manners<Key>['encode'] = {},
) => {
  const encoded = (Object.entries(values) as [Key, unknown][]).map(([key, value]) => {
    const code = dpMap[key] ?? '';
    const dataPoint = schema?.find(entry => entry.code === code) ?? {code};
    return [key, encode[key]?.(value, dataPoint) ?? value];
  });
  return Object.fromEntries(encoded.filter(([, value]) => isValue(value)));
};

/** A device takes whatever it is sent: what came out of no value must not reach it. */
const isValue = (value: unknown) => value !== undefined && value !== null && !Number.isNaN(value);

/** Resolves with whether the platform has taken it. */
const sendOrder = async (command: Record<string, unknown>, ordered: TuyaOrder) => {
  const devId = ordered.deviceId;
  const unanswered = setTimeout(endUnreported, ANSWER_MS, ordered);
  try {
    await TuyaSDK.device.send({devId, command});
    setTimeout(endUnreported, REPORT_MS, ordered);
    return true;
  } catch (error) {
    console.warn(`${devId} was not told ${JSON.stringify(command)}: ${error}`);
    endOrder(ordered);
    tellToTryLater();
    readDeviceListAgain();
    return false;
  } finally {
    clearTimeout(unanswered);
  }
};

/** The device may have taken something else, or its report may have been missed: what it has now is read first. */
const endUnreported = async (ordered: TuyaOrder) => {
  if (isUnreported(ordered)) await fetchTuyaDevice();
  endOrder(ordered);
};
