export {serveRadio} from './serve';
