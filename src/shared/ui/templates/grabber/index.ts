export {Grabber} from './grabber';
