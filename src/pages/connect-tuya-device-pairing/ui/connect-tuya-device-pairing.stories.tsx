/*
 * Storybook entry for the Tuya pairing page, which is drawn without props.
 */
import {ConnectTuyaDevicePairing} from './connect-tuya-device-pairing';

export default {title: 'ui/pages/ConnectTuyaDevicePairing', component: ConnectTuyaDevicePairing};

export const ConnectTuyaDevicePairingStory = () => <ConnectTuyaDevicePairing />;
