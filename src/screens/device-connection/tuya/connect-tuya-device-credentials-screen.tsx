import {useEffect} from 'react';
import {$tuyaAuth, findTuyaHome, TuyaSDK, updateTuyaConnect} from '@/entities/tuya';
import {ConnectTuyaDeviceCredentials} from '@/pages/connect-tuya-device-credentials';
import {apiErrorGuard} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';
import {say} from '@/shared/lib/snack';
import type {TuyaSelection} from '../routes';
import {useScanningMove} from '../use-adding-move';

/** Asks for the network that the appliance is to join, and for a token with which it joins the user's home. */
export const ConnectTuyaDeviceCredentialsScreen = (selection: TuyaSelection) => {
  const {to} = useScanningMove();
  const {send, isLoading} = useJoinToken();
  useEffect(() => void findTuyaHome(), []); // it takes its time, while the network is typed
  const isAccessPoint = selection.protocolType === 'TY_AP';
  const next = isAccessPoint ? 'connectTuyaDeviceReset' : 'connectTuyaDeviceBLEInstructions';
  return (
    <ConnectTuyaDeviceCredentials
      isLoading={isLoading}
      onSubmit={network => send(network, hasToken => hasToken && to(next, selection))}
    />
  );
};

/** The token is kept with the network until the appliance is paired. The answer is whether there is one. */
const useJoinToken = mutationHook({
  mutationFn: async (network: {ssid: string; password: string}) => {
    if (!(await findTuyaHome())) return false; // it has told of that
    const {homeId} = $tuyaAuth.getState();
    if (!homeId) throw noHome;
    const token = await TuyaSDK.activator.getTokenByHomeId(homeId);
    if (!token) throw new Error('No token came');
    updateTuyaConnect({...network, token});
    return true;
  },
  onError: apiErrorGuard({unknown: error => (error === noHome ? tellNoHome() : tellNoToken())}),
});

const noHome = new Error("The user's home is not known");
const tellNoHome = say('Ошибка получения информации о доме от сервера. Попробуйте еще раз.');
const tellNoToken = say('Ошибка получения информации от сервера. Попробуйте еще раз.');
