export {ConnectSharedDeviceRoomCreateScreen, RoomCreateConnector} from './room-create-connector';
export {RoomSettingsNavigatorConnector} from './room-settings-stack';
