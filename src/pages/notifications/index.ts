export {Notifications, type NotificationsProps} from './ui/notifications';
