export {NotificationDetails, type NotificationDetailsProps} from './ui/notification-details';
