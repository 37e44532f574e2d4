export {RoomUpdateSuccess} from './ui/room-update-success';
