export {gapAfterIcon, IconAndornment, type IconBackground, IconIntoItem} from './item-icon';
export {TextItem, type TextItemProps} from './text-item';
export {TextRow, type TextRowProps} from './text-row';
