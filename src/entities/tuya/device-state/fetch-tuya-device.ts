import {network} from '@/shared/platform/network';
import {type TuyaDeviceBean, TuyaSDK} from '@/shared/platform/tuya';
import {codesOf, flipSchema, nameValues, parseSchema} from './data-points';
import {createState} from './device-states';

/** Reads the state of every device in the homes of the user. What cannot be read stays as it was. */
export const fetchTuyaDevice = async () => {
  const devices = await getTuyaDevice().catch(() => []); // nobody has signed in, or there is no network
  for (const device of devices) {
    const state = stateOf(device);
    if (state) createState(state);
  }
};

/** One home after the other, as the SDK wants it. */
const getTuyaDevice = async () => {
  const devices: TuyaDeviceBean[] = [];
  for (const {homeId} of await TuyaSDK.homeManager.queryHomeList()) {
    const {deviceList = []} = await TuyaSDK.home.getHomeDetail({homeId});
    devices.push(...deviceList);
  }
  return devices;
};

const stateOf = ({devId, productId, schema: text, dps = {}, isOnline}: TuyaDeviceBean) => {
  const schema = parseSchema(text);
  if (!schema) return;
  const dpMap = codesOf(schema);
  return {
    deviceId: devId,
    dpMap,
    dpMapReversed: flipSchema(dpMap),
    meta: {productId},
    schema,
    state: nameValues(dps, dpMap),
    isOnline,
    isNetworkStatus: network.isReachable() !== false,
  };
};
