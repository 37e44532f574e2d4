export {RoomCreateSuccess} from './ui/room-create-success';
