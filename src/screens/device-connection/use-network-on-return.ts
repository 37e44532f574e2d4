import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent} from 'react';
import {Snack, untilTouched} from '@/shared/lib/snack';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';

type Options = {
  /** Whether the network of this name is the appliance's own. */
  isWanted: (name: string) => boolean;
  onJoined?: () => void;
};

/** For a page from which one goes to the phone's settings to join the appliance's own network. */
export const useNetworkOnReturn = ({isWanted, onJoined}: Options) => {
  const look = useEffectEvent(async () => {
    const wifi = await network.wifi().catch(() => undefined); // the phone hides it: nothing can be said of it
    if (!wifi?.name) return;
    if (isWanted(wifi.name)) onJoined?.();
    else tellWrongNetwork();
  });
  useFocusEffect(useCallback(() => foreground.onChange(isInFront => isInFront && look()), []));
};

const tellWrongNetwork = () =>
  Snack.warn({
    message: 'Неверная сеть WiFi. Проверьте подключение и повторите попытку',
    duration: 5000,
    ...untilTouched,
  });
