export {Menu, type MenuProps, type MenuRow} from './menu';
