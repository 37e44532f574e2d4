/*
 * Two steps before the search for a Wi-Fi appliance: the home network is entered, then the
 * instructions for the chosen model are read. The parameters grow on the way: the selection gains
 * what the form submits, and the scanning screen receives it all.
 */
import {INSTRUCTION_NOT_FOUND, useDeviceInfoMapper} from '@/entities/catalogue';
import {ConnectWiFiDeviceCredentials} from '@/pages/connect-wi-fi-device-credentials';
import {ConnectWiFiDeviceInstructions} from '@/pages/connect-wi-fi-device-instructions';
import {openWiFiSettings} from '@/shared/lib/links';
import type {ScanningRoutes} from '../routes';
import {useScanningMove} from '../use-adding-move';

export const ConnectWiFiDeviceCredentialsScreen = (
  selection: ScanningRoutes['connectWiFiDeviceCredentials'],
) => {
  const {to} = useScanningMove();
  return (
    <ConnectWiFiDeviceCredentials
      onSubmit={network => to('connectWiFiDeviceInstructions', {...selection, ...network})}
    />
  );
};

export const ConnectWiFiDeviceInstructionsScreen = (
  chosen: ScanningRoutes['connectWiFiDeviceInstructions'],
) => {
  const {to} = useScanningMove();
  // Only the first chosen model is looked up: for ['A', 'B'] the page shows the text of 'A'. The
  // fallback stands in while there is no mapper, and for a model without an entry or instructions.
  const infoByModel = useDeviceInfoMapper();
  return (
    <ConnectWiFiDeviceInstructions
      instructions={infoByModel?.[chosen.deviceModels[0] ?? '']?.instructions ?? INSTRUCTION_NOT_FOUND}
      onContinuePress={() => {
        // Whoever comes back from the settings finds the page that waits for the appliance's network.
        to('scanningWiFiDevice', chosen);
        openWiFiSettings();
      }}
    />
  );
};
