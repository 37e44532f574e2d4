export {RoomCreate} from './ui/room-create';
