export {RoomSelectWiFi} from './ui/room-select-wi-fi';
