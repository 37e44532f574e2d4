export {RoomSelectWiFi, type RoomSelectWiFiProps} from './ui/room-select-wi-fi';
