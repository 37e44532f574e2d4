export {RoomChoice as RoomSelect, type RoomChoiceProps as RoomSelectProps} from '@/widgets/rooms';
