/*
 * Pins the bodies of the registration requests, with one table for Bluetooth and one for the
 * network protocols. Both start from the same device and compare the whole body.
 */
import {bluetoothRequest, networkRequest} from './registration-request';

const device = {
  deviceMacAddress: 'AA:BB',
  wiFiDeviceId: 'SN1',
  mqttUserName: 'user',
  mqttPassword: 'secret',
  deviceModel: 'JP605V',
  deviceType: 'KETTLE' as const,
  deviceUserName: ' Чайник ',
  isOwner: true,
  isManagedByGateway: false,
  pairToken: [1, 2, 3, 4, 5, 6, 7, 8],
};

/**
 * The name keeps its outer spaces, since the builders pass it on untouched.
 */
const common = {modelType: 'JP605V', name: ' Чайник ', roomId: 'kitchen'};
/**
 * The pin expected for an empty pair token and in each network request, even though the device has
 * a token.
 */
const NO_PIN = 'AAAAAAAAAAA=';

test.each([
  [device.pairToken, 'AQIDBAUGBwg='],
  [[], NO_PIN],
])('what was paired over Bluetooth with %j is registered as the search has read it', (pairToken, pin) => {
  // The type differs from the device's own KETTLE, which shows that the scanned one wins.
  const scanned = {type: 'COFFEE' as const, version: '3'};
  expect(bluetoothRequest({...device, pairToken}, 'kitchen', scanned)).toEqual({
    ...common,
    connectionPin: pin,
    DeviceType: 'COFFEE',
    hardwareId: 'AA:BB',
    hardwareVersion: '3',
    macAddress: 'AA:BB',
  });
});

// Only the Tuya row expects the device's own MAC address; over WIFI, SN1 serves as both hardwareId
// and macAddress.
test.each([
  ['WIFI', 'KETTLE', 'SN1', {mqttUserName: 'user', mqttPassword: 'secret', productKey: 'SN1'}],
  ['WIFI', 'SCALES', 'SN1', undefined],
  ['TUYA', 'HUMIDIFIER', 'AA:BB', undefined],
] as const)(
  'over %s, a %s has the address %s and the broker %j',
  (protocol, deviceType, macAddress, broker) => {
    expect(networkRequest({...device, deviceType}, 'kitchen', protocol)).toEqual({
      ...common,
      connectionPin: NO_PIN,
      DeviceType: deviceType,
      hardwareId: 'SN1',
      hardwareVersion: 'unknown',
      macAddress,
      ...(broker && {mqttParameters: broker}),
    });
  },
);
