export {NotificationDetails} from './ui/notification-details';
