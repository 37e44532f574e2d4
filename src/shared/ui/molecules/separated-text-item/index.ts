export {SeparatedTextItem} from './separated-text-item';
