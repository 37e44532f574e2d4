export {ConnectingPage as ConnectTuyaDevicePairing} from '@/widgets/device-setup';
