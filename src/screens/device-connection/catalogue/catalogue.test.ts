/*
 * Checks how the list of models is built and which route a picked model opens. The catalogue cases
 * run small hand-made answers through mapCategories, and the route cases compare the whole tuple
 * that chooseSetupRoute returns.
 */
import type {DeviceCategoryEnum, DeviceProtocolEnum, PairingModeModelNameEnum} from '@/shared/api';
import {mapCategories, sortConfigList} from './catalogue-sections';
import {chooseSetupRoute} from './choose-setup-route';

/**
 * A supported Bluetooth model whose single hardware name is its full name. `more` is spread last,
 * so a case can override a field, even with undefined.
 */
const device = (fullName: string, more: object = {}) => ({
  fullName,
  deviceTitle: 'Чайник',
  protocol: 'BLE' as const,
  hardwareDeviceName: [fullName],
  isSupported: true,
  ...more,
});

/**
 * Puts the devices into one category and gives back the names that survive the filters.
 */
const listedBy = (appVersion: string, availability = {}, ...devices: ReturnType<typeof device>[]) =>
  mapCategories(
    {categories: [{categoryId: 'KETTLE', categoryTitle: 'Чайники', devices}]},
    availability,
    appVersion,
  ).flatMap(({data}) => data.map(({deviceName}) => deviceName));

// The two rows without a version meet the default of 1.6.3 from both sides. JP605V is off in every
// row, so the entry with ['JP605V', 'B'] stays through B, which the availability doesn't name.
// With no models, some() is false on the empty array and the entry goes.
test.each([
  ['a supported model', {minimumAppVersion: '1.0.0'}, '1.0.0', true],
  ['one for a later app', {minimumAppVersion: '1.10.0'}, '1.9.9', false],
  ['one without a version', {}, '1.6.3', true],
  ['one without a version', {}, '1.6.2', false],
  ['one that nobody says is supported', {isSupported: undefined}, '2.0.0', false],
  ['one that is switched off', {hardwareDeviceName: ['JP605V']}, '2.0.0', false],
  ['one that is switched off beside another', {hardwareDeviceName: ['JP605V', 'B']}, '2.0.0', true],
  ['one without models', {hardwareDeviceName: []}, '2.0.0', false],
])('%s %j, app %s: listed %s', (_what, more, appVersion, isListed) => {
  expect(listedBy(appVersion, {JP605V: false}, device('A', more))).toEqual(isListed ? ['A'] : []);
});

test('categories for a later app go with all their models; empty ones stay, and everything is in order', () => {
  const category = (categoryId: string, categoryTitle: string, ...rest: string[]) => ({
    categoryId: categoryId as DeviceCategoryEnum,
    categoryTitle,
    devices: rest.map(name => device(name)),
  });
  const sections = mapCategories(
    {
      categories: [
        category('OVEN', 'Печи', 'Б', 'А'),
        category('', 'Без имени', 'В'),
        {...category('IRON', 'Утюги', 'Г'), minimumAppVersion: '3.0.0'},
        category('COFFEE', 'Кофеварки'),
      ],
    },
    {},
    '2.0.0',
  );
  // 'Без имени' goes for its missing id and 'Утюги' for needing 3.0.0 under app 2.0.0; 'Кофеварки'
  // had no devices and still has its section.
  expect(sortConfigList(sections).map(({title, data}) => [title, data.map(item => item.deviceName)])).toEqual(
    [
      ['Кофеварки', []],
      ['Печи', ['А', 'Б']],
    ],
  );
});

const selection = {deviceName: 'A', deviceType: 'KETTLE' as const, deviceModels: ['A']};

// The last column is the protocolType expected in the params; undefined there means that the
// selection goes on as it is. WIFI ignores its pairing mode, and TUYA without one gets TY_EZ.
test.each<[DeviceProtocolEnum | undefined, string | undefined, string, string | undefined]>([
  ['BLE', undefined, 'connectDeviceInstructions', undefined],
  [undefined, undefined, 'connectDeviceInstructions', undefined],
  ['WIFI', 'TY_AP', 'connectWiFiDeviceCredentials', undefined],
  ['TUYA', 'TY_EZ', 'connectTuyaDeviceCredentials', 'TY_EZ'],
  ['TUYA', 'TY_AP', 'connectTuyaDeviceCredentials', 'TY_AP'],
  ['TUYA', 'TY_NEW', 'connectTuyaDeviceCredentials', 'TY_NEW'],
  ['TUYA', undefined, 'connectTuyaDeviceCredentials', 'TY_EZ'],
])('a model of protocol %s, pairing by %s, begins at %s', (protocol, mode, screen, protocolType) => {
  const info = {protocol, protocolType: mode as PairingModeModelNameEnum};
  expect(chooseSetupRoute(selection, info)).toEqual([
    'scanDevice',
    {screen, params: protocolType ? {...selection, protocolType} : selection},
  ]);
});

// TY_BL skips scanDevice: the tuple names the route itself, and its params are flat instead of
// nested under a screen.
test('a Tuya appliance that only Bluetooth reaches needs no network', () => {
  expect(chooseSetupRoute(selection, {protocol: 'TUYA', protocolType: 'TY_BL'})).toEqual([
    'connectTuyaDeviceBLEInstructions',
    {...selection, protocolType: 'TY_BL'},
  ]);
});
