export {ConnectingPage as ConnectTuyaDeviceBlePairing} from '@/widgets/device-setup';
