/*
 * Storybook entry for the page shown while connecting, drawn without props.
 */
import {ConnectDevicePending} from './connect-device-pending';

export default {title: 'ui/pages/ConnectDevicePending', component: ConnectDevicePending};

export const ConnectDevicePendingStory = () => <ConnectDevicePending />;
