import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent} from 'react';
import {Snack, untilTouched} from '@/shared/lib/snack';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';

/** For a page from which one goes to the phone's settings to join the appliance's own network. */
export const useTuyaNetworkOnReturn = (onJoined: () => void) => {
  const look = useEffectEvent(async () => {
    const wifi = await network.wifi().catch(() => undefined); // the phone hides it: nothing can be said of it
    if (!wifi?.name) return;
    if (isTuyaSSID(wifi.name)) onJoined();
    else tellWrongNetwork();
  });
  useFocusEffect(useCallback(() => foreground.onChange(isInFront => isInFront && look()), []));
};

const isTuyaSSID = (name: string) => name.includes('SmartLife') || name.includes('SL');

const tellWrongNetwork = () =>
  Snack.warn({
    message: 'Неверная сеть WiFi. Проверьте подключение и повторите попытку',
    duration: 5000,
    ...untilTouched,
  });
