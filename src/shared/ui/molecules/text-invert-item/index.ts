export {TextInvertItem} from './text-invert-item';
