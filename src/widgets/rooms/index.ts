export {AddRoomButton} from './add-room-button';
export {RoomChoice, type RoomChoiceProps} from './room-choice';
export {RoomNameField, type RoomNameValues} from './room-name-field';
export {RoomPicker, type RoomPickerProps} from './room-picker';
