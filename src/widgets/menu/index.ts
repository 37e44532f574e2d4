export {Menu} from './menu';
