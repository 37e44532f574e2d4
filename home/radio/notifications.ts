import type {Clock} from '../clock';

type Scheduled = {
  notification: {id: string; title: string; body?: string; data?: Record<string, string | number>};
  trigger: {timestamp: number};
};

/** What the app has asked the phone to show later. The home's clock brings it about. */
export const createNotifications = (clock: Clock) => {
  let asked: (Scheduled & {due: number})[] = [];
  const isToCome = ({due}: {due: number}) => due > clock.now();
  const cancel = (id: string) => {
    asked = asked.filter(({notification}) => notification.id !== id);
  };
  return {
    get scheduled() {
      return asked.filter(isToCome);
    },
    get shown() {
      return asked.filter(one => !isToCome(one));
    },
    calls: {
      scheduleNotification: (scheduled: Scheduled) => {
        cancel(scheduled.notification.id);
        // The browser's clock stays behind when the home's is pushed on.
        const due = clock.now() + scheduled.trigger.timestamp - Date.now();
        asked.push({...scheduled, due});
      },
      scheduledNotifications: () => asked.filter(isToCome),
      cancelNotification: cancel,
    },
  };
};
