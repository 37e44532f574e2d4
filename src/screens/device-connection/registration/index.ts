export {ConnectDeviceRenameScreen} from './connect-device-rename-screen';
export {RoomCreateScreen, RoomSelectScreen} from './room-screens';
