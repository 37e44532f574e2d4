export {Scales, type ScalesProps} from './ui/scales';
