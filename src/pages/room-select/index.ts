export {RoomSelect} from './ui/room-select';
