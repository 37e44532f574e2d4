import {useEffect, useState} from 'react';
import {PushNotificationService} from '@/entities/notifications';
import {RemoteConfigConnector} from '@/entities/remote-config';
import {screen} from '@/shared/platform/screen';

/** What runs beside the screens. It begins once a person sees the first of them, which doesn't wait for it. */
export const Services = () => {
  const [isFirstScreenSeen, setIsFirstScreenSeen] = useState(false);
  useEffect(() => {
    screen.hideSplash();
    // A timer set in a frame runs after that frame has been drawn.
    requestAnimationFrame(() => setTimeout(() => setIsFirstScreenSeen(true)));
  }, []);
  return (
    isFirstScreenSeen && (
      <>
        <RemoteConfigConnector />
        <PushNotificationService />
      </>
    )
  );
};
