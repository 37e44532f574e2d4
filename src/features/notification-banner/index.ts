export {NotificationBannerConnector} from './notification-banner-connector';
