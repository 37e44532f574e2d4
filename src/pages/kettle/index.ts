export {Kettle} from './ui/kettle-page/kettle';
