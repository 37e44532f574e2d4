/*
 * Prepares a Tuya appliance for pairing, along one of two ways that part after the network was
 * entered. With `TY_AP` the user resets the appliance, joins its own network in the phone's
 * settings and goes on to pairing. Otherwise he follows the instructions of the model and goes on
 * to the Bluetooth scan. The selection is passed along unchanged, since later screens need its
 * protocol and models.
 */
import {useEffect} from 'react';
import {DEFAULT_TUYA_INSTRUCTION} from '@/entities/catalogue';
import {findTuyaHome} from '@/entities/tuya';
import {ConnectTuyaDeviceInstructions} from '@/pages/connect-tuya-device-instructions';
import {ConnectTuyaDeviceReset} from '@/pages/connect-tuya-device-reset';
import {ConnectTuyaDeviceTroubleshoot} from '@/pages/connect-tuya-device-troubleshoot';
import {openWiFiSettings} from '@/shared/lib/links';
import {ConnectDeviceInstructionsConnector} from '../bluetooth';
import type {TuyaSelection} from '../routes';
import {useAddingMove} from '../use-adding-move';
import {useTuyaNetworkOnReturn} from './use-tuya-network-on-return';

export const ConnectTuyaDeviceResetScreen = (selection: TuyaSelection) => {
  const {to} = useAddingMove();
  return (
    <ConnectTuyaDeviceReset
      onContinue={() => to('connectTuyaDeviceInstructions', selection)}
      onTroubleshoot={() => to('connectTuyaDeviceTroubleshoot', selection)}
    />
  );
};

/**
 * The titles carry their own numbers, so a step that is added or moved needs its title changed as
 * well as its place.
 */
const TROUBLESHOOT_STEPS = [
  {
    id: '0',
    title: '1. Выключите питание устройства',
    subTitle: 'Выключите питание устройства из розетки на 10 секунд',
  },
  {id: '1', title: '2. Зажмите кнопку RESET', subTitle: 'Зажмите кнопку RESET на 5 секунд'},
  {id: '2', title: '3. Проверьте, что индикатор мигает', subTitle: 'Проверьте, что индикатор мигает'},
];

export const ConnectTuyaDeviceTroubleshootScreen = () => (
  <ConnectTuyaDeviceTroubleshoot steps={TROUBLESHOOT_STEPS} />
);

/** Goes on when the phone comes back from the settings in the appliance's own network. */
export const ConnectTuyaDeviceInstructionsScreen = (selection: TuyaSelection) => {
  const {to} = useAddingMove();
  // The page gets no callback for going on, only one that opens the settings, so this hook is the
  // way forward.
  useTuyaNetworkOnReturn(() => to('connectTuyaDevicePairing', selection));
  return (
    <ConnectTuyaDeviceInstructions
      instructions={DEFAULT_TUYA_INSTRUCTION}
      onOpenSettingsPress={openWiFiSettings}
    />
  );
};

export const ConnectTuyaDeviceBLEInstructionsScreen = (selection: TuyaSelection) => {
  // An appliance that needs no network comes here first, and joins the home all the same.
  useEffect(() => void findTuyaHome(), []);
  // The list stands in the nested scanning stack, so it is reached through `scanDevice`, with the
  // screen and its params named inside. A search that finds nothing leads back to this page.
  const {to} = useAddingMove();
  return (
    <ConnectDeviceInstructionsConnector
      deviceModel={selection.deviceModels[0]}
      onContinuePress={() => to('scanDevice', {screen: 'scanningTuyaDeviceList', params: selection})}
    />
  );
};
