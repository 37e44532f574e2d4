import {useCallback, useEffect, useState} from 'react';
import type {LocalDevice} from '@/entities/device';
import {useFeatureToggle} from '@/entities/remote-config';
import type {TuyaDeviceBean} from '@/shared/platform/tuya';
import {useTuyaAuth} from '../account/tuya-auth';
import {getTuyaDeviceList} from './get-tuya-device';

// These hooks are for callers of their own: the app shows the devices that the account lists.

/** The devices of the user's own Tuya home, in the shape of the account's; null until they have been read. */
export const useTuyaDevices = () => useOwnHome().devices?.map(mapTuyaDevice) ?? null;

/** Their ids alone, and a way to read them again. */
export const useTuyaDevicesNew = () => {
  const {devices, read} = useOwnHome();
  return {deviceListTuya: devices?.map(({devId}) => devId) ?? null, getTuyaDeviceLists: read};
};

/** Whether every Tuya device of the account was found in the home. One that is missing there stays in the account. */
export const useTuyaDeleteDevices = (
  devices: Pick<LocalDevice, 'protocol' | 'macAddress'>[],
  isOn: boolean,
) => {
  const {deviceListTuya} = useTuyaDevicesNew();
  const [progress, setProgress] = useState<'open' | 'complete' | 'missing'>('open');
  const isComplete = devices.every(
    ({protocol, macAddress}) => protocol !== 'TUYA' || (deviceListTuya?.includes(macAddress) ?? true),
  );
  useEffect(() => {
    if (progress !== 'open') return;
    if (isComplete) setProgress('complete');
    else if (isOn) setProgress('missing');
  }, [progress, isComplete, isOn]);
  return progress === 'complete';
};

const useOwnHome = () => {
  const [isAvailable] = useFeatureToggle(['is_tuya_available']);
  const {homeId} = useTuyaAuth();
  const [devices, setDevices] = useState<TuyaDeviceBean[] | null>(null);
  const read = useCallback(async () => {
    if (!isAvailable || !homeId) return;
    const list = await getTuyaDeviceList({homeId}).catch(() => undefined); // the older list stays
    if (list) setDevices(list);
  }, [isAvailable, homeId]);
  useEffect(() => void read(), [read]);
  return {devices, read};
};

const mapTuyaDevice = ({devId, name, mac, verSw, roomId}: TuyaDeviceBean) => ({
  id: devId,
  name,
  pairToken: [],
  type: 'HUMIDIFIER' as const,
  model: name,
  macAddress: mac,
  hardwareId: devId,
  version: verSw,
  roomId: String(roomId),
  isOwner: true,
  isManagedByGateway: false,
});
