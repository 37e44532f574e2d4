import {rename} from '../device-state';
import {TuyaSDK} from '../sdk';
import type {TuyaReading, TuyaValues} from './reading';
import type {Orders, TuyaFamily} from './types';

/** Sets data points by key. What the device does not have is left out. */
export const sendValues = async <Key extends string>(
  {encode, isSilent}: Pick<TuyaFamily<Key, object, Orders<Key>>, 'encode' | 'isSilent'>,
  devId: string,
  {ids, dpMap, schema}: TuyaReading<Key>,
  values: TuyaValues<Key>,
) => {
  const inItsForm = ([name, value]: [string, unknown]) => {
    const key = name as Key;
    const code = dpMap[key] ?? '';
    const dataPoint = schema?.find(entry => entry.code === code) ?? {code};
    return [key, encode?.[key]?.(value, dataPoint) ?? value] as const;
  };
  const encoded = Object.entries(values)
    .map(inItsForm)
    .filter(([, value]) => isValue(value));
  const command = rename(Object.fromEntries(encoded), ids);
  if (Object.keys(command).length === 0) return;
  try {
    await TuyaSDK.device.send({devId, command});
  } catch (error) {
    if (!isSilent) console.warn(`${devId} was not told ${JSON.stringify(command)}: ${error}`);
  }
};

/** A device takes whatever it is sent: what came out of no value must not reach it. */
const isValue = (value: unknown) => value !== undefined && value !== null && !Number.isNaN(value);
