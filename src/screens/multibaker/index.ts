export {MultiBakerNavigatorConnector} from './multibaker-navigator';
