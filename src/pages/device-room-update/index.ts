export {DeviceRoomUpdate, type DeviceRoomUpdateProps} from './ui/device-room-update';
