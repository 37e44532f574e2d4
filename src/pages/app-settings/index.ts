export {AppSettings} from './ui/app-settings';
