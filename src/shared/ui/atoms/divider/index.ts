export {Divider} from './divider';
