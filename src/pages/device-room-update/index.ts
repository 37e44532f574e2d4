export {DeviceRoomUpdate} from './ui/device-room-update';
