/*
 * Shows the Wi-Fi scanning page in Storybook; it takes no props.
 */
import {ScanningWiFiDevice} from './scanning-wi-fi-device';

export default {title: 'ui/pages/ScanningWiFiDevice', component: ScanningWiFiDevice};

export const ScanningWiFiDeviceStory = () => <ScanningWiFiDevice />;
