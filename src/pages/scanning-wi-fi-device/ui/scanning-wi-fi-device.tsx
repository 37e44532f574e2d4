export {ConnectingPage as ScanningWiFiDevice} from '@/widgets/device-setup';
