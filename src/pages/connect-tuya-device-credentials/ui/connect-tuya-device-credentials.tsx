export {HomeNetworkPage as ConnectTuyaDeviceCredentials} from '@/widgets/wifi-credentials-form';
