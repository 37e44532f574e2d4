export {Wiper} from './ui/wiper';
