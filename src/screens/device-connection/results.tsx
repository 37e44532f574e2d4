/*
 * Shows how adding an appliance ended and leads from there to the main page, the settings or
 * another try. The model goes from the added page to the instruction page in the route's params,
 * where it decides whether that page is shown at all. The screens keep no state of their own.
 */
import {useEffect} from 'react';
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {openSmartHome} from '@/features/voice-assistants';
import {ConnectDeviceAdded} from '@/pages/connect-device-added';
import {ConnectDeviceAliceInstruction} from '@/pages/connect-device-alisa-instruction';
import {ConnectDeviceConflict} from '@/pages/connect-device-conflict';
import {ConnectDeviceDeviceManagementInstruction} from '@/pages/connect-device-device-management-instruction';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useAddingMove} from './use-adding-move';

/** A device that another account shares comes without its model. */
type Added = {deviceModel?: string};

/**
 * A missing model is passed on as undefined, and the next screen's default turns it into an empty
 * string.
 */
export const ConnectDeviceAddedScreen = ({deviceModel}: Added) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceAdded'});
  const {to} = useAddingMove();
  return (
    <ConnectDeviceAdded onContinue={() => to('connectDeviceDeviceManagementInstruction', {deviceModel})} />
  );
};

export const ConnectDeviceConflictScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceConflict'});
  const {to} = useAddingMove();
  return (
    <ConnectDeviceConflict
      onConnectAnother={() => to('connectDeviceList')}
      onControlDevice={() => to('main')}
    />
  );
};

/** Only for the models that other assistants can command. */
export const ConnectDeviceDeviceManagementInstructionScreen = ({deviceModel = ''}: Added) => {
  const {to} = useAddingMove();
  const info = useDeviceInfoMapper()?.[deviceModel];
  // Only an explicit false skips the page. A model the catalogue marks false gives false; an
  // unknown model, or a catalogue that has not come yet, gives undefined and so true.
  const isOffered = info?.isDeviceManagmentScreenEnabled ?? true;
  // Leaving is a side effect, so it waits until after the render, which shows nothing meanwhile.
  // It also runs if the catalogue arrives late and turns the answer to false.
  useEffect(() => {
    if (!isOffered) to('main');
  }, [isOffered, to]);
  return isOffered && <DeviceManagementInstruction />;
};

/**
 * A component of its own, because hooks can't be called conditionally: the view is tracked only
 * when the page is really shown, not when the user is sent straight on.
 */
const DeviceManagementInstruction = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceManagementManual'});
  const {to} = useAddingMove();
  return (
    <ConnectDeviceDeviceManagementInstruction
      onInstructionPress={() => to('settings', {screen: 'deviceManagement'})}
      onSkipPress={() => to('main')}
    />
  );
};

export const ConnectDeviceAliceInstructionScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'alice'});
  const {to} = useAddingMove();
  return (
    <ConnectDeviceAliceInstruction onToSmartHomeAppPress={openSmartHome} onContinue={() => to('main')} />
  );
};
