export {AddRoomButton} from './add-room-button';
export {RoomNameField, type RoomNameValues} from './room-name-field';
export {RoomSuccess, type RoomSuccessProps} from './room-success';
