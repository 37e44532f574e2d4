export {BluetoothToggleOn} from './ui/bluetooth-toggle-on';
