export {Iron, type IronProps} from './ui/iron';
