/*
 * Joins the two e-mail steps to the navigation: a sent code leads to the confirmation screen, a
 * confirmed one to the device credentials. Both hand the selection on unchanged, since the later
 * screens need it.
 */
import type {TuyaSelection} from '../routes';
import {useAddingMove} from '../use-adding-move';
import {TuyaVerifyEmailConfirmConnector, TuyaVerifyEmailConnector} from './verify-email';

export const ConnectTuyaVerifyEmailScreen = (selection: TuyaSelection) => {
  const {to} = useAddingMove();
  return <TuyaVerifyEmailConnector onSuccess={() => to('connectTuyaVerifyEmailConfirm', selection)} />;
};

export const ConnectTuyaVerifyEmailConfirmScreen = (selection: TuyaSelection) => {
  // The credentials screen is nested under scanDevice, so it is named through that route.
  const {to, back} = useAddingMove();
  return (
    <TuyaVerifyEmailConfirmConnector
      onSuccess={() => to('scanDevice', {screen: 'connectTuyaDeviceCredentials', params: selection})}
      onGoBack={back}
    />
  );
};
