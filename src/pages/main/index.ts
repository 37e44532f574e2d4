export {Main, type MainProps} from './ui/main-page/main';
