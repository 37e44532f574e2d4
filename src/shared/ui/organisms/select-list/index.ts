export {SelectList, type SelectListItem, type SelectListProps} from './select-list';
