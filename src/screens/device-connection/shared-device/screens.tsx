/*
 * Carries a shared device through its steps after the invitation was answered: success, then the
 * name, then the room. A guest who must verify an email first takes a side path, which leads back
 * to the invitation. The device or the token is handed from screen to screen in the route's
 * params.
 */
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {useTakenNames} from '@/entities/device';
import {useRenameDevice} from '@/features/rename-device';
import {ShareDeviceFailed} from '@/pages/share-device-failed';
import {ShareDeviceRename} from '@/pages/share-device-rename';
import {ShareDeviceSuccess} from '@/pages/share-device-success';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {AddingRoutes} from '../routes';
import {TuyaVerifyEmailConfirmConnector, TuyaVerifyEmailConnector} from '../tuya';
import {useAddingMove} from '../use-adding-move';

export const ConnectSharedDeviceFailedScreen = () => {
  useTrackScreenView({screenClass: 'shareDevice', screen: 'deviceFailed'});
  const {to} = useAddingMove();
  return <ShareDeviceFailed onClose={() => to('main')} />;
};

export const ConnectSharedDeviceSuccessScreen = ({device}: AddingRoutes['connectSharedDeviceSuccess']) => {
  const {to} = useAddingMove();
  return <ShareDeviceSuccess onContinue={() => to('connectSharedDeviceRename', {device})} />;
};

/**
 * The suggested name is empty while the catalogue is not there or doesn't know the model. The next
 * step gets the same `device` object, still with its old name; the room page reads only its id.
 */
export const ConnectSharedDeviceRenameScreen = ({device}: AddingRoutes['connectSharedDeviceRename']) => {
  useTrackScreenView({screenClass: 'shareDevice', screen: 'deviceName'});
  const {to} = useAddingMove();
  const {rename, isLoading} = useRenameDevice(device.id);
  return (
    <ShareDeviceRename
      deviceName={useDeviceInfoMapper()?.[device.model]?.shortName ?? ''}
      existedDeviceNames={useTakenNames(({id}) => id === device.id)}
      isLoading={isLoading}
      onSetName={({deviceName}) => rename(deviceName, () => to('connectSharedDeviceRoom', {device}))}
    />
  );
};

/** For a guest who needs an account on the Tuya platform before a device can be shared with him. */
export const ConnectSharedDeviceVerifyEmailScreen = ({
  token,
}: AddingRoutes['connectSharedDeviceVerifyEmail']) => {
  // The token isn't used for the email. It is carried along so that the last step can send the
  // invitation again.
  const {to} = useAddingMove();
  return <TuyaVerifyEmailConnector onSuccess={() => to('connectSharedDeviceVerifyEmailConfirm', {token})} />;
};

/** Whether the guest has that account by then, or has given up: the invitation is tried again. */
export const ConnectSharedDeviceVerifyEmailConfirmScreen = ({
  token,
}: AddingRoutes['connectSharedDeviceVerifyEmailConfirm']) => {
  const {to} = useAddingMove();
  // The pending page skips a token it has already sent: coming back to it with the same token
  // alone would do nothing while it is still mounted. `isRetry` gets past that check, and the page
  // then sets it back to false, so a later retry counts as a change again.
  const tryAgain = () => to('connectSharedDevice', {token, isRetry: true});
  return <TuyaVerifyEmailConfirmConnector onSuccess={tryAgain} onGoBack={tryAgain} />;
};
