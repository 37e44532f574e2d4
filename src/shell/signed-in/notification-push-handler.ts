import {type LocalPush, pushTarget, usePush} from '@/entities/notifications';
import {useGoToDevice} from '@/features/go-to-device';
import {noop} from '@/shared/lib/handlers';
import {openLink} from '@/shared/lib/links';
import {useMove} from '@/shared/routes';

/** Leads to where a pressed notification points. */
export const NotificationPushHandler = () => {
  const move = useMove();
  const goToDevice = useGoToDevice();
  const follow = (push: LocalPush) => {
    const target = pushTarget(push);
    switch (target.open) {
      case 'link':
        return openLink({link: target.link});
      case 'details':
        return move.to('notificationDetails', {notification: target.notification});
      case 'device':
        return goToDevice(target.category, target.deviceId);
      case 'list':
        return move.to('notifications');
      case 'main':
        return move.to('main');
    }
  };
  usePush({condition: () => true, onReceived: noop, onOpened: follow});
  return null;
};
