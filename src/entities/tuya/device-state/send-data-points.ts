import {getPropAny} from '@/shared/lib/props';
import {TuyaSDK} from '@/shared/platform/tuya';
import type {KnownTuyaDevice} from './device-states';

/** Sets data points by code. The device reports the change itself; what it does not have is left out. */
export const sendDataPoints = async (device: KnownTuyaDevice | null, values: Record<string, unknown>) => {
  const command = Object.fromEntries(
    Object.entries(values).flatMap(([code, value]) => {
      const id = getPropAny(device?.dpMapReversed, code);
      return typeof id === 'string' ? [[id, value]] : [];
    }),
  );
  if (!device?.deviceId || Object.keys(command).length === 0) return;
  try {
    await TuyaSDK.device.send({devId: device.deviceId, command});
  } catch (error) {
    console.debug('A Tuya appliance did not take a command', error);
  }
};
