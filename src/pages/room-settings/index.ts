export {RoomSettings} from './ui/room-settings';
