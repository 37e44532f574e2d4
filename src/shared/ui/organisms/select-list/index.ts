export {RoomList} from './room-list';
export {SelectList, type SelectListItem} from './select-list';
