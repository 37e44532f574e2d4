import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {mapUsersDevicesToLocalDevices, usePostDevicesShare} from '@/entities/device';
import {ShareDevicePending} from '@/pages/share-device-pending';
import {apiErrorGuard, isTemporary} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {tellToTryLater} from '@/shared/lib/snack';
import type {AddingRoutes} from '../routes';
import {useAddingMove} from '../use-adding-move';

/** How long a guest waits before a cloud in trouble is asked again. */
const ASK_AGAIN_MS = 15_000;

/** Takes the device of an invitation into the account. */
export const ConnectSharedDevicePendingScreen = ({
  token = '',
  isRetry = false,
}: Partial<AddingRoutes['connectSharedDevice']>) => {
  useTrackScreenView({screenClass: 'shareDevice', screen: 'devicePending'});
  useDeviceInfoMapper(); // the page that names the device has no time to wait for it
  const {to, back} = useAddingMove();
  const navigation = useNavigation();
  const whenOnTop = useWhenOnTop();
  const sentToken = useRef<string>(null);
  /** Another screen has taken over: whoever comes back from it has nothing to wait for here. */
  const hasGoneOn = useRef(false);
  const goOn: typeof to = (...route) => {
    hasGoneOn.current = true;
    to(...route);
  };
  const fail = () => whenOnTop(() => goOn('connectSharedDeviceFailed'));
  const {send, error} = usePostDevicesShare({
    onError: (refusal, refused) =>
      apiErrorGuard({
        409: () => whenOnTop(() => goOn('connectSharedDeviceVerifyEmail', {token: refused})),
        httpClient: () => (isTemporary(refusal) ? tellToTryLater() : fail()),
      })(refusal),
  });

  const accept = useEffectEvent(() =>
    send(token, accepted => {
      const [device] = mapUsersDevicesToLocalDevices([accepted]);
      if (device) goOn('connectSharedDeviceSuccess', {device});
    }),
  );
  useEffect(() => {
    if (token === sentToken.current && !isRetry) return;
    sentToken.current = token;
    hasGoneOn.current = false;
    if (isRetry) navigation.setParams({isRetry: false} as never); // so that it can be asked for again
    accept();
  }, [token, isRetry, navigation]);
  useEffect(() => {
    if (!isTemporary(error)) return;
    const again = setTimeout(accept, ASK_AGAIN_MS);
    return () => clearTimeout(again);
  }, [error]);

  useFocusEffect(
    useCallback(() => {
      if (hasGoneOn.current) back();
    }, [back]),
  );
  return <ShareDevicePending />;
};
