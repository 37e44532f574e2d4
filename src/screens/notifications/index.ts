export {NotificationDetailsScreen} from './notification-details-screen';
export {NotificationsScreen} from './notifications-screen';
