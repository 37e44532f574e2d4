import {NavigationContext} from '@react-navigation/native';
import {useUnit} from 'effector-react';
import {useCallback, useContext, useEffect, useEffectEvent, useState} from 'react';
import type {UseFormReturn} from 'react-hook-form';
import {$wiFiStore} from '@/entities/session';
import {foreground} from '@/shared/platform/foreground';
import {network, type Wifi} from '@/shared/platform/network';

export type HomeNetwork = {ssid: string; password: string};

/** Fills the form with the network that the phone remembers, or is in. Gives the one that it is in. */
export const useFillNetwork = (
  {reset, getValues, formState}: UseFormReturn<HomeNetwork>,
  isSSIDAutofill: boolean,
) => {
  const {ssid, password} = useUnit($wiFiStore);
  const [current, setCurrent] = useState<Wifi>();

  const readCurrent = useCallback(async () => {
    const wifi = await network.wifi().catch(() => undefined); // the phone may hide it
    setCurrent(wifi);
    return wifi?.name;
  }, []);

  const fill = useEffectEvent(async () => {
    const name = await readCurrent();
    if (isSSIDAutofill && !(ssid && password) && name && !formState.isDirty) {
      reset({ssid: name, password: ''});
    }
  });
  useEffect(() => {
    if (isSSIDAutofill && ssid && password) reset({ssid, password});
    fill();
  }, [isSSIDAutofill, ssid, password, reset]);

  // Whoever comes back may have chosen another network in the phone's settings, or only looked up the password.
  const follow = useEffectEvent(async () => {
    const before = current?.name;
    const name = await readCurrent();
    if (name && name !== before && name !== getValues('ssid')) reset({ssid: name, password: ''});
  });
  const screen = useContext(NavigationContext);
  useEffect(
    () =>
      foreground.onChange(isInFront => {
        if (isInFront && screen?.isFocused() !== false) follow();
      }),
    [screen],
  );

  return {current, isRemembered: Boolean(ssid && password)};
};
