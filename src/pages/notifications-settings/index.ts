export {NotificationsSettings} from './ui/notifications-settings';
