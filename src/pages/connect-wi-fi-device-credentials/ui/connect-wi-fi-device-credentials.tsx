export {HomeNetworkPage as ConnectWiFiDeviceCredentials} from '@/widgets/wifi-credentials-form';
