export {ScanningWiFiDevice} from './ui/scanning-wi-fi-device';
