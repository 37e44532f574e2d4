import type {KnownTuyaDevice, TuyaSchemaEntry} from '../device-state';
import {type DataPoints, readDevice} from './reading';

/** For tests: a device in reach that has these values, by code. `known` changes what else is known of it. */
export const fakeDevice = (
  state: Record<string, unknown>,
  known: Partial<KnownTuyaDevice> = {},
  properties: Record<string, TuyaSchemaEntry['property']> = {},
): KnownTuyaDevice => {
  const schema = Object.keys(state).map((code, index) => ({id: index + 1, code, property: properties[code]}));
  return {
    deviceId: 'device',
    isOnline: true,
    isNetworkStatus: true,
    meta: {productId: 'product'},
    schema,
    dpMap: Object.fromEntries(schema.map(({id, code}) => [id, code])),
    dpMapReversed: Object.fromEntries(schema.map(({id, code}) => [code, String(id)])),
    state,
    ...known,
  };
};

/** What `derive` gets of such a device. */
export const fakeReading = <Key extends string>(
  dataPoints: DataPoints<Key>,
  ...device: Parameters<typeof fakeDevice>
) => readDevice(dataPoints, fakeDevice(...device));
