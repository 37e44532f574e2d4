/*
 * Shows how to make an appliance ready for pairing, then leads to the scan with the same
 * selection. The screen looks up instructions for the first of the selected models; the connector
 * can also be used with another continuation.
 */
import {INSTRUCTION_NOT_FOUND, useDeviceInfoMapper} from '@/entities/catalogue';
import {ConnectDeviceInstructions} from '@/pages/connect-device-instructions';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {DeviceSelectionParams} from '../routes';
import {useScanningMove} from '../use-adding-move';

export const ConnectDeviceInstructionsScreen = (selection: DeviceSelectionParams) => {
  const {to} = useScanningMove();
  return (
    <ConnectDeviceInstructionsConnector
      deviceModel={selection.deviceModels[0]}
      onContinuePress={() => to('scanningDeviceList', selection)}
    />
  );
};

type Props = {deviceModel?: string; onContinuePress: () => void};

/** How the appliance is made ready to be found. */
export const ConnectDeviceInstructionsConnector = ({deviceModel = '', onContinuePress}: Props) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'manual'});
  const instructions = useDeviceInfoMapper()?.[deviceModel]?.instructions;
  // The fallback covers a missing catalogue or model. An empty instruction list does not take it,
  // so `step` is undefined and nothing is shown.
  const [step] = instructions ?? INSTRUCTION_NOT_FOUND;
  return step && <ConnectDeviceInstructions {...step} onContinuePress={onContinuePress} />;
};
