export {HeaderItem} from './header-item';
