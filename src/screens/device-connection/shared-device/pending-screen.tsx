import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useQueryClient} from '@tanstack/react-query';
import {useCallback, useEffect, useRef} from 'react';
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {DEVICES_QUERY_KEYS, mapUsersDevicesToLocalDevices, usePostDevicesShare} from '@/entities/device';
import {ShareDevicePending} from '@/pages/share-device-pending';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {AddingRoutes} from '../routes';
import {useAddingMove} from '../use-adding-move';

/** Takes the device of an invitation into the account. */
export const ConnectSharedDevicePendingScreen = ({
  token = '',
  isRetry = false,
}: Partial<AddingRoutes['connectSharedDevice']>) => {
  useTrackScreenView({screenClass: 'shareDevice', screen: 'devicePending'});
  useDeviceInfoMapper(); // the page that names the device has no time to wait for it
  useListAtTheEnd();
  const {to, back} = useAddingMove();
  const navigation = useNavigation();
  const {mutate} = usePostDevicesShare();
  const sentToken = useRef<string>(null);
  /** Another screen has taken over: whoever comes back from it has nothing to wait for here. */
  const hasGoneOn = useRef(false);

  useEffect(() => {
    if (token === sentToken.current && !isRetry) return;
    sentToken.current = token;
    hasGoneOn.current = false;
    if (isRetry) navigation.setParams({isRetry: false} as never); // so that it can be asked for again
    const goOn: typeof to = (...route) => {
      hasGoneOn.current = true;
      to(...route);
    };
    const fail = () => goOn('connectSharedDeviceFailed');
    mutate(token, {
      onSuccess: ({data}) => {
        const [device] = mapUsersDevicesToLocalDevices([data]);
        if (device) goOn('connectSharedDeviceSuccess', {device});
      },
      onError: apiErrorGuard({
        400: fail,
        401: fail,
        403: fail,
        404: fail,
        409: () => goOn('connectSharedDeviceVerifyEmail', {token}),
        422: fail,
      }),
    });
  }, [token, isRetry, mutate, navigation, to]);

  useFocusEffect(
    useCallback(() => {
      if (hasGoneOn.current) back();
    }, [back]),
  );
  return <ShareDevicePending />;
};

/** A guest who gives up before the end may have the device all the same. */
const useListAtTheEnd = () => {
  const client = useQueryClient();
  useEffect(() => () => void client.invalidateQueries({queryKey: DEVICES_QUERY_KEYS.list()}), [client]);
};
