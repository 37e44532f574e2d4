export {RoomSettings, type RoomSettingsProps} from './ui/room-settings';
