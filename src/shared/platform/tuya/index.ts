import {DeviceEventEmitter, NativeModules} from 'react-native';
import {deviceInfo} from '../device';
import {placeOnIphone, renameAndroidAnswer} from './kinds-of-phone';
import type {TuyaBridge} from './types';

export type * from './types';

/** A build that brings the SDK registers its modules under these names. */
export const tuyaBridge: TuyaBridge = {
  call: async (module, operation, ...values) => {
    const isIphone = deviceInfo.os === 'ios';
    const [place, name] = isIphone ? placeOnIphone(module, String(operation)) : [module, String(operation)];
    const native = NativeModules[place];
    if (native) {
      const answer = await native[name](...values);
      return isIphone ? answer : renameAndroidAnswer(name, answer);
    }
    throw new Error(
      'The native Tuya SDK is not part of this build: Tuya appliances can be neither read nor commanded.',
    );
  },
  on: (name, listener) => DeviceEventEmitter.addListener(name, listener),
};
