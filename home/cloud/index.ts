export {serveCloud} from './serve';
