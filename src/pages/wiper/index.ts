export {Wiper, type WiperProps} from './ui/wiper';
