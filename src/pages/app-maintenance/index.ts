export {AppMaintenance} from './ui/app-maintenance';
