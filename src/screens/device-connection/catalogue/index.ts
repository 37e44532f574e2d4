export {ConnectDeviceListScreen} from './connect-device-list-screen';
export {ConnectDeviceNotListedScreen} from './connect-device-not-listed-screen';
