/*
 * Pairs a JS subscription, kept by device id, with the native registration for the same device.
 * The old subscription goes first, then the new one is stored, and only then is the native side
 * called, so an event sent during registration already finds its listener. Unregistering follows
 * the same order.
 */
import type {TuyaDeviceEvent, TuyaSubscription} from '@/shared/platform/tuya';
import {bridgeUtils} from './bridge-utils';
import {forward} from './forward';

const native = forward('TuyaDeviceModule', 'registerDevListener', 'unRegisterDeviceListener');
const subscriptions = new Map<string, TuyaSubscription>();

const unsubscribe = (devId: string) => {
  subscriptions.get(devId)?.remove();
  subscriptions.delete(devId);
};

/** A device has one listener: a second takes the place of the first. */
export const deviceListener = {
  registerDevListener: async (
    {devId}: {devId: string},
    type: 'onDpUpdate',
    listener: (event: TuyaDeviceEvent) => void,
  ) => {
    unsubscribe(devId);
    subscriptions.set(
      devId,
      bridgeUtils.addEvent(bridgeUtils.bridge(bridgeUtils.DEVLISTENER, devId), listener),
    );
    await native.registerDevListener({devId}, type);
  },
  unRegisterDeviceListener: async (devId: string) => {
    unsubscribe(devId);
    await native.unRegisterDeviceListener(devId);
  },
};
