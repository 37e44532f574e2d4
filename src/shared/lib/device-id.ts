import {createEvent} from 'effector';
import {blank, orElse, record, text} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';
import {deviceInfo} from '@/shared/platform/device';

const installation = record({deviceId: orElse(text, '')});

/** Names this installation of the app in every request. Empty until the first `updateDeviceId`. */
export const $deviceStore = createAppStore(blank(installation), {persist: 'device', shape: installation});

/** Makes the identifier; once there is one, it does nothing. */
export const updateDeviceId = createEvent();

$deviceStore.on(updateDeviceId, state => (state.deviceId ? state : {deviceId: deviceInfo.uuid()}));
