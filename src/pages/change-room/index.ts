export {ChangeRoom} from './ui/change-room';
