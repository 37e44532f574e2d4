export {AddRoomButton} from './add-room-button';
export {RoomNameField, type RoomNameValues} from './room-name-field';
export {RoomPicker, type RoomPickerProps} from './room-picker';
