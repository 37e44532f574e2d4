export {Scales} from './ui/scales';
