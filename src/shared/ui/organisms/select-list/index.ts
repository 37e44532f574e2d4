export {RoomList, type RoomListProps} from './room-list';
export {SelectList, type SelectListItem, type SelectListProps} from './select-list';
