export {BluetoothGrantPermission} from './ui/bluetooth-grant-permissions';
