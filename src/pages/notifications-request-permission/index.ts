export {NotificationsRequestPermission} from './ui/notifications-request-permission';
