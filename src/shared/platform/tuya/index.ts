import {DeviceEventEmitter, NativeModules} from 'react-native';
import type {TuyaBridge} from './types';

export type * from './types';

/** A build that brings the SDK registers its modules under these names. */
export const tuyaBridge: TuyaBridge = {
  call: async (module, operation, ...values) => {
    const native = NativeModules[module];
    if (native) return native[operation](...values);
    throw new Error(
      'The native Tuya SDK is not part of this build: Tuya appliances can be neither read nor commanded.',
    );
  },
  on: (name, listener) => DeviceEventEmitter.addListener(name, listener),
};
