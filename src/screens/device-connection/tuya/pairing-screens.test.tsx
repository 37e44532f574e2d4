/*
 * Checks which Bluetooth address a paired appliance is registered with on each system. The real
 * pairing screen runs in a real route stack with only the platform's activator mocked, and the
 * address is read from the params of the page it goes on to.
 */
import {NavigationContainer} from '@react-navigation/native';
import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {setTuyaAuthenticated, setTuyaHomeId, TuyaSDK} from '@/entities/tuya';
import {deviceInfo} from '@/shared/platform/device';
import {RouteStack} from '@/shared/ui/stack';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import type {DeviceRegistrationParams} from '../routes';
import {ConnectTuyaDeviceBlePairingScreen} from './pairing-screens';

/**
 * Takes the place of the rename page and prints the address, so that the test can find it as text.
 */
const Named = ({deviceMacAddress}: DeviceRegistrationParams) => <Text>{deviceMacAddress}</Text>;

const routes = {
  connectTuyaDeviceBlePairing: {screen: ConnectTuyaDeviceBlePairingScreen},
  connectDeviceRename: {screen: Named},
};

/**
 * `TY_BL` takes the single-mode branch, which needs no home network, so the test sets no ssid,
 * password or token.
 */
const found = {deviceMacAddress: 'scanned', tuyaDualModeActivatorDeviceId: 'uuid', protocolType: 'TY_BL'};
const selection = {deviceModels: ['AIR-1'], deviceName: 'AIR-1', deviceType: 'AIR_PURIFIER'};

// The activator answers `told` in both cases. Android must keep the scanned address, iOS must take
// the one from the answer.
test.each([
  ['android', 'scanned'],
  ['ios', 'told'],
] as const)('on %s an appliance is added by the address that was %s', async (os, address) => {
  jest.replaceProperty(deviceInfo, 'os', os);
  jest
    .spyOn(TuyaSDK.activator, 'initBluetoothSingleModeActivator')
    .mockResolvedValue({devId: 'id', mac: 'told'});
  setTuyaAuthenticated(true);
  setTuyaHomeId(1);
  render(
    <NavigationContainer>
      <ThemeProvider theme={lightTheme}>
        <RouteStack routes={routes} params={{...selection, ...found}} />
      </ThemeProvider>
    </NavigationContainer>,
  );
  // It has to wait: pairing starts on a timer, 200 ms after the page has mounted, and is
  // asynchronous itself.
  await screen.findByText(address);
});
