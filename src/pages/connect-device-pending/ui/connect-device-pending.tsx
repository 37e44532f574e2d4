export {ConnectingPage as ConnectDevicePending} from '@/widgets/device-setup';
