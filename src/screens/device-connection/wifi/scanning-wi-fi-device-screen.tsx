import {useEffect, useRef} from 'react';
import {useConnect} from '@/entities/wifi-setup';
import {ScanningWiFiDevice} from '@/pages/scanning-wi-fi-device';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {getGeolocationPermision} from '@/shared/lib/permissions';
import {useFocusPoll} from '@/shared/lib/poll';
import {alert} from '@/shared/platform/alert';
import {links} from '@/shared/platform/links';
import {network} from '@/shared/platform/network';
import type {ScanningRoutes} from '../routes';
import {useScanningMove} from '../use-adding-move';

const LOOK_EVERY_MS = 7000;
/** The phone has just joined the appliance's network. */
const SETTLE_MS = 5000;

/** Waits until the phone has joined the appliance's own network, and sets the appliance up, however many tries it takes. */
export const ScanningWiFiDeviceScreen = ({
  ssid,
  password,
  ...selection
}: ScanningRoutes['scanningWiFiDevice']) => {
  const {instead} = useScanningMove();
  const whenOnTop = useWhenOnTop();
  const {state, connect} = useConnect();
  const isOfAppliance = (name: string) => selection.deviceModels.some(model => name.includes(model));
  useAskForLocation();

  const setUp = () =>
    connect({
      ssid,
      password,
      onSuccessConnection: ({deviceModel, ...device}) =>
        whenOnTop(() =>
          instead('connectWiFiDeviceSuccess', {...selection, ...device, deviceModels: [deviceModel]}),
        ),
    });

  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  useFocusPoll({
    every: LOOK_EVERY_MS,
    read: async () => (await network.wifi()).name,
    onReading: name => {
      if (!name || !isOfAppliance(name)) return;
      if (state === 'connecting' || state === 'success') return;
      clearTimeout(settling.current);
      settling.current = setTimeout(setUp, SETTLE_MS);
    },
  });

  return <ScanningWiFiDevice />;
};

/** Android tells an app the name of a network only with the right to know where the phone is. */
const useAskForLocation = () => {
  useEffect(() => {
    getGeolocationPermision()
      .catch(() => false)
      .then(isGranted => isGranted || tellWhyLocation());
  }, []);
};

const tellWhyLocation = () =>
  alert(
    'Разрешите доступ к геопозиции',
    'Чтобы приложение увидело Wi-Fi устройство перейдите в настройки и разрешите приложению доступ к геопозиции',
    [
      {text: 'Отмена', style: 'cancel'},
      {text: 'Настройки', onPress: links.openAppSettings},
    ],
  );
