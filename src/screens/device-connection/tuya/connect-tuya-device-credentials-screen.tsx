import {useState} from 'react';
import {$tuyaAuth, TuyaSDK, updateTuyaConnect} from '@/entities/tuya';
import {ConnectTuyaDeviceCredentials} from '@/pages/connect-tuya-device-credentials';
import {say} from '@/shared/lib/snack';
import type {TuyaSelection} from '../routes';
import {useScanningMove} from '../use-adding-move';
import {useTuyaHome} from './use-tuya-home';

/** Asks for the network that the appliance is to join, and for a token with which it joins the user's home. */
export const ConnectTuyaDeviceCredentialsScreen = (selection: TuyaSelection) => {
  const {to} = useScanningMove();
  const findHome = useTuyaHome();
  const [isLoading, setIsLoading] = useState(false);

  const submit = async (network: {ssid: string; password: string}) => {
    await findHome();
    const {homeId} = $tuyaAuth.getState();
    if (!homeId) return tellNoHome();
    const token = await TuyaSDK.activator.getTokenByHomeId(homeId).catch(() => null);
    if (!token) return tellNoToken();
    updateTuyaConnect({...network, token});
    const isAccessPoint = selection.protocolType === 'TY_AP';
    to(isAccessPoint ? 'connectTuyaDeviceReset' : 'connectTuyaDeviceBLEInstructions', selection);
  };

  return (
    <ConnectTuyaDeviceCredentials
      isLoading={isLoading}
      onSubmit={network => {
        setIsLoading(true);
        submit(network).finally(() => setIsLoading(false));
      }}
    />
  );
};

const tellNoHome = say('Ошибка получения информации о доме от сервера. Попробуйте еще раз.');
const tellNoToken = say('Ошибка получения информации от сервера. Попробуйте еще раз.');
