export {HeaderItem, type HeaderItemProps} from './header-item';
