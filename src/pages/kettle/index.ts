export {Kettle, type KettleProps} from './ui/kettle-page/kettle';
