import type {TuyaDeviceBean} from '@/shared/platform/tuya';
import {TuyaSDK} from '../sdk';

/** One request after the other, as the SDK wants it. The first that fails ends them. */
export const fetchHomesSequently = async <T>(requests: (() => Promise<T>)[]) => {
  const answers: T[] = [];
  for (const request of requests) answers.push(await request());
  return answers;
};

/** The devices of all homes of the user, or null when one of them can not be read. */
export const getTuyaDevice = async (): Promise<TuyaDeviceBean[] | null> => {
  const homes = await TuyaSDK.homeManager.queryHomeList();
  if (!homes) return null;
  const lists = await fetchHomesSequently(homes.map(home => () => getTuyaDeviceList(home))).catch(() => null);
  return lists?.flatMap((list = []) => list) ?? null;
};

/** For callers of their own: the app hears each device by its id. */
export const getTuyaDeviceById = async ({deviceId}: {deviceId: string}) =>
  (await getTuyaDevice())?.find(({devId}) => devId === deviceId) ?? null;

export const getTuyaDeviceList = async ({homeId}: {homeId: number}) =>
  (await TuyaSDK.home.getHomeDetail({homeId})).deviceList;
