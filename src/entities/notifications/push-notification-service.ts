import {useEffect, useEffectEvent} from 'react';
import {noop} from '@/shared/lib/handlers';
import {notifications, type RemoteMessage} from '@/shared/platform/notifications';
import {pushChannel} from './push-channel';
import {createPushHub} from './push-hub';
import {pushService} from './push-service';
import {type LocalPush, mapRemotePushToLocalPush, showRemotePush} from './remote-push';

const hub = createPushHub();

/** Shows what comes while the app is open, and tells the subscribers of all that comes and is pressed. */
export const PushNotificationService = () => {
  useEffect(followPushes, []);
  return null;
};

type Subscription = {
  /** Whether this subscriber takes the push. */
  condition: (push: LocalPush) => boolean;
  onReceived: (push: LocalPush) => unknown;
  onOpened: (push: LocalPush) => unknown;
};

/** Hears of every push, also of one that was pressed before anybody could take it. */
export const usePush = (subscription: Subscription) => {
  const take = useEffectEvent(async (way: 'onReceived' | 'onOpened', push: LocalPush) => {
    if (!subscription.condition(push)) return false;
    await subscription[way](push);
    return true;
  });
  useEffect(
    () =>
      hub.subscribe({
        onReceive: push => take('onReceived', push),
        onOpen: push => take('onOpened', push),
      }),
    [],
  );
};

function followPushes() {
  const open = (push: LocalPush) => void hub.dispatch('onOpen', push);
  const openMessage = (message: RemoteMessage | null) => message && open(mapRemotePushToLocalPush(message));
  const isChannelReady = notifications.createChannel(pushChannel).catch(noop);
  const ends = [
    notifications.onMessagePressed(openMessage),
    notifications.onNotification((event, push) => {
      if (event === 'pressed') open(push);
      else hub.dispatch('onReceive', push);
    }),
    notifications.onMessage(async message => {
      await isChannelReady;
      await showRemotePush(message).catch(noop); // the list has it all the same
    }),
  ];
  pushService.getInitialPush().then(openMessage, noop);
  pushService.getInitialLocalPush().then(push => push && open(push), noop);
  return () => {
    for (const end of ends) end();
  };
}
