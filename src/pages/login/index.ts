export {Login, type LoginRecord} from './ui/login';
