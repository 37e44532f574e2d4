export {ComingSoon as NotificationDetailsScreen, ComingSoon as NotificationsScreen} from '@/shared/ui/stack';
