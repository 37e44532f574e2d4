export {ConnectingPage as ShareDevicePending} from '@/widgets/device-setup';
