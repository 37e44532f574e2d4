export {AppMaintenanceScreen, AppUpdateScreen, NotificationLocationScreen} from './gates';
export {NotificationsRequestPermissionScreen} from './notifications-request-permission-screen';
