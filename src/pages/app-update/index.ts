export {AppUpdate} from './ui/app-update';
