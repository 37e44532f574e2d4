export {ChangeRoom, type ChangeRoomProps} from './ui/change-room';
