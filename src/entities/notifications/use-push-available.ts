/*
 * Joins the user's wish, kept in the settings store, with the phone's permission into one switch.
 * Pressing it changes the shown state first or after the phone's answer, and the store follows.
 */
import {useUnit} from 'effector-react';
import {useEffect, useState} from 'react';
import {foreground} from '@/shared/platform/foreground';
import {pushService} from './push-service';
import {$pushEnabled, disablePush, enablePush} from './push-settings';
import {unregister} from './use-register-device';

type Options = {
  /** The user wants notifications, but the phone forbids them. */
  onFailEnabledPush: () => void;
};

/** Whether notifications really arrive, and the switch for them. */
export const usePushAvailable = ({onFailEnabledPush}: Options) => {
  const isPushEnabled = useUnit($pushEnabled);
  // Taken as permitted until the phone has answered, so that a switch that is on does not start as
  // off.
  const [isPermitted, setIsPermitted] = useState(isPushEnabled);
  const [enabled, setEnabled] = useState(isPushEnabled);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    const look = () => pushService.hasPermission().then(setIsPermitted);
    look();
    // The permission may have been changed in the phone's settings meanwhile.
    return foreground.onChange(isInFront => isInFront && look());
  }, []);

  useEffect(() => setEnabled(isPermitted && isPushEnabled), [isPermitted, isPushEnabled]);

  const switchOff = () => {
    setEnabled(false);
    disablePush();
    unregister();
    pushService.cancelAllNotifications().catch(() => undefined); // those that stay show once
  };

  const switchOn = async () => {
    const isAllowed = await pushService.requestPermission();
    setIsPermitted(isAllowed);
    if (isAllowed) setEnabled(true);
    else onFailEnabledPush();
    // The wish is kept even when the phone refuses, so a permission given later is enough to
    // register the phone.
    enablePush();
  };

  const changeNotificationEnabled = async (isWanted: boolean) => {
    setIsLoading(true);
    try {
      await (isWanted ? switchOn() : switchOff());
    } finally {
      setIsLoading(false);
    }
  };

  // Cancelling only turns the shown switch back on; the settings are not touched.
  return {enabled, isLoading, changeNotificationEnabled, onCancelDisablePush: () => setEnabled(true)};
};
