export {SeparatedTextItem, type SeparatedTextItemProps} from './separated-text-item';
