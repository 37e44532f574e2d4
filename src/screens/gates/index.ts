export {AppMaintenanceScreen, AppUpdateScreen, NotificationLocationScreen} from './gates';
