export {RoomSelect, type RoomSelectProps} from './ui/room-select';
