export {NotificationsCheckConnector} from './notifications-check-connector';
