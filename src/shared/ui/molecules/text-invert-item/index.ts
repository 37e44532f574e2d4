export {TextInvertItem, type TextInvertItemProps} from './text-invert-item';
