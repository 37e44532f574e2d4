import {useIsFocused} from '@react-navigation/native';
import {useUnit} from 'effector-react';
import {useCallback, useEffect, useMemo, useRef} from 'react';
import type {LocalDevice} from '@/entities/device';
import {
  $notificationSettings,
  createScheduledNotification,
  pushService,
  usePushAvailable,
} from '@/entities/notifications';
import {useFeatureToggle} from '@/entities/remote-config';
import {noop} from '@/shared/lib/handlers';

/** What an appliance is doing, as far as the end of its program can be foretold. */
export type CookingRun = {
  /** "idle": nothing is at work. "other" tells nothing: it keeps the food warm, waits for a person or can't be reached. */
  phase: 'idle' | 'heatingUp' | 'running' | 'delayed' | 'other';
  /** Until the food is ready; a delay counts too. */
  minutesLeft: number;
};

type Notice = {
  device: Pick<LocalDevice, 'id' | 'name' | 'type'>;
  run: CookingRun;
  /** Of the whole program, as it is set. */
  cookingMinutes: number;
  programName?: string;
  isLoading: boolean;
};

const MINUTE = 60_000;

/** Minutes are told whole: an end that differs by less is the same. */
const OTHER_END_MS = 2 * MINUTE;

/** After the program was changed the next readings bring the appliance's new times. */
const SETTLE_MS = 3000;

/** The phone tells when the food is ready, also when the app has ended. */
export const useFinishNotice = (notice: Notice) => {
  const {device, run, cookingMinutes, isLoading} = notice;
  const {id} = device;
  const {phase, minutesLeft} = run;
  const mayNotify = useMayNotify();
  const isFocused = useIsFocused();
  // What is left counts from the moment when it was read: under another page it grows old.
  // biome-ignore lint/correctness/useExhaustiveDependencies: as much may be left of what comes next
  const endsAt = useMemo(() => Date.now() + minutesLeft * MINUTE, [phase, minutesLeft]);
  const latest = useRef({...notice, endsAt});
  latest.current = {...notice, endsAt};
  const hasHeatedUp = useRef(false);

  const withdraw = useCallback(() => void pushService.cancelNotification(id).catch(noop), [id]);

  // Each minute looks again: a notice that could not be made is made up for.
  useEffect(() => {
    if (isLoading) return;
    if (!mayNotify) return withdraw();
    if (!isFocused) return;
    if (phase === 'heatingUp') hasHeatedUp.current = true;
    if (phase === 'heatingUp' || phase === 'other') return;

    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const decide = async () => {
      const scheduled = await pushService.getScheduledLocalNotifications();
      if (isOver) return;
      const own = scheduled.find(({notification}) => notification.id === id);
      if (phase === 'idle') {
        // A notice that is due within the minute is left: the food is ready.
        if (own && own.trigger.timestamp - Date.now() >= MINUTE) withdraw();
      } else if (!own || hasHeatedUp.current || Math.abs(own.trigger.timestamp - endsAt) >= OTHER_END_MS) {
        hasHeatedUp.current = false;
        schedule(latest.current);
      } else if (own.notification.data?.programCookingTime !== cookingMinutes) {
        timer = setTimeout(() => schedule(latest.current), SETTLE_MS);
      }
    };
    decide().catch(noop);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isLoading, mayNotify, isFocused, phase, endsAt, cookingMinutes, id, withdraw]);

  /** For a stop, which the button waits for. The notice stays when the appliance cooks on. */
  return async (stop: Promise<boolean>) => {
    if (await stop) withdraw();
  };
};

/** Only of a program that is still to end. Its notice takes the place of the appliance's last one. */
const schedule = ({device, run, endsAt, programName = '', cookingMinutes}: Notice & {endsAt: number}) => {
  const {phase, minutesLeft} = run;
  if ((phase !== 'running' && phase !== 'delayed') || minutesLeft <= 0) return;
  const notification = {
    id: device.id,
    title: 'Программа завершена',
    body: `Устройство ${device.name} завершило программу "${programName}"`,
    data: {deviceId: device.id, deviceType: device.type, programCookingTime: cookingMinutes},
  };
  createScheduledNotification(notification, {timestamp: endsAt}).catch(noop);
};

const useMayNotify = () => {
  const [areNotificationsOpen] = useFeatureToggle(['is_notifications_available_v2']);
  const {enabled} = usePushAvailable({onFailEnabledPush: noop});
  const {isDeviceNotificationEnabled} = useUnit($notificationSettings);
  return areNotificationsOpen && enabled && isDeviceNotificationEnabled;
};
