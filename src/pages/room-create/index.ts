export {RoomCreate, type RoomCreateProps} from './ui/room-create';
