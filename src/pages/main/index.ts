export {Main} from './ui/main-page/main';
