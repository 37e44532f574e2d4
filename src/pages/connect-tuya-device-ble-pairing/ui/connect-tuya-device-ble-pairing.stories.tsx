/*
 * Storybook entry for the BLE pairing page, which is drawn without props.
 */
import {ConnectTuyaDeviceBlePairing} from './connect-tuya-device-ble-pairing';

export default {title: 'ui/pages/ConnectTuyaDeviceBlePairing', component: ConnectTuyaDeviceBlePairing};

export const ConnectTuyaDevicePairingStory = () => <ConnectTuyaDeviceBlePairing />;
