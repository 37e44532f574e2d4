import {requireOptionalNativeModule} from 'expo';

/** Only Android has it: an iPhone finds by itself what is near. */
const native = requireOptionalNativeModule<{take(): void; leave(): void}>('WifiRoute');

let takers = 0;

/**
 * Android sends nothing through a Wi-Fi without internet while there is mobile data. From `take` on all that the app sends
 * leaves through the Wi-Fi, and the cloud may be out of reach, until whoever took it has left it.
 */
export const wifiRoute = {
  take: () => {
    takers += 1;
    native?.take();
  },
  leave: () => {
    takers -= 1;
    if (takers === 0) native?.leave();
  },
};
