export {Iron} from './ui/iron';
