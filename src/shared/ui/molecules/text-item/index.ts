export {gapAfterIcon, IconAndornment, type IconBackground, IconIntoItem, type StartIcon} from './item-icon';
export {TextItem, type TextItemProps} from './text-item';
export {TextRow, type TextRowProps} from './text-row';
