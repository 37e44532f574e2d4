import {createEvent} from 'effector';
import {createAppStore} from '@/shared/lib/store';
import {device} from '@/shared/platform/device';

/** Names this installation of the app in every request. Empty until the first `updateDeviceId`. */
export const $deviceStore = createAppStore({deviceId: ''}, {persist: 'device'});

/** Makes the identifier; once there is one, it does nothing. */
export const updateDeviceId = createEvent();

$deviceStore.on(updateDeviceId, state => (state.deviceId ? state : {deviceId: device.uuid()}));
