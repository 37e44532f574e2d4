/*
 * Checks how `createDeviceTables` turns the catalogue's categories into tables keyed by model
 * name, and how the hooks read them from `DeviceConfigContext`. Some tests hand their entries over
 * directly; others send them through `deviceCatalogue` first, whose result the tables are then
 * built from. The last group renders the hooks with tables and without.
 */
import {renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {type CatalogueDevice, deviceCatalogue} from '@/shared/api';
import {
  createDeviceTables,
  DeviceConfigContext,
  type DeviceTables,
  INSTRUCTION_NOT_FOUND,
  useDevicesAvailableConfig,
  useDevicesConfig,
  useDevicesFunctions,
} from '.';

const device = (more: Partial<CatalogueDevice> = {}): CatalogueDevice => ({
  hardwareDeviceName: ['K1'],
  deviceTitle: 'Чайник',
  fullName: 'Умный чайник K1',
  protocol: 'BLE',
  ...more,
});

const category = {categoryTitle: 'Чайники', pictureUrl: ''};

const tablesOf = (...devices: CatalogueDevice[]) =>
  createDeviceTables({categories: [{...category, categoryId: 'KETTLE', devices}]});

const payload = {size: 0};
const start = {commandId: 1, name: 'Start', request: payload, response: payload};

test('a model without a configuration is known, and offers nothing', () => {
  // Without a configuration a model has no key among the commands, functions, parameters and
  // presets, but an empty entry among the recipes. One entry with two names fills a row for each.
  expect(tablesOf(device({hardwareDeviceName: ['K1', 'K2']}))).toEqual({
    availableDevices: ['K1', 'K2'],
    commandsByDevices: {},
    functionsByDevices: {},
    parametersByDevices: {},
    presetsByDevices: {},
    infoByDevices: {K1: expect.anything(), K2: expect.anything()},
    recipesByDevices: {K1: {}, K2: {}},
  });
});

test('a model in two entries belongs to the later one, also across categories', () => {
  const {infoByDevices, functionsByDevices} = createDeviceTables({
    categories: [
      {...category, categoryId: 'KETTLE', devices: [device({configuration: {functions: ['SOUND']}})]},
      {...category, categoryId: 'OVEN', devices: [device({configuration: {functions: ['LIGHT']}})]},
    ],
  });
  // The type is the `categoryId` of the later entry's category, and the functions are its own
  // alone: SOUND is not merged in.
  expect(infoByDevices?.K1?.type).toBe('OVEN');
  expect(functionsByDevices?.K1).toEqual(['LIGHT']);
});

test.each([-1, 0.5, 1e12, null])('a command of %p bytes takes nothing along', size => {
  // The field is as odd as its payload: its index and size are the tested value too.
  const odd = {
    ...start,
    name: 'Odd',
    request: {size, fields: [{name: 'a', index: size, size, type: 'FLOAT'}]},
  };
  const catalogue = deviceCatalogue({
    categories: [
      {
        ...category,
        categoryId: 'KETTLE',
        devices: [device({configuration: {commands: [odd, start] as never}})],
      },
    ],
  });
  // Only the neighbour is checked: one odd command must not cost the model its good ones.
  expect(createDeviceTables(catalogue ?? null).commandsByDevices?.K1).toHaveProperty('Start');
});

test('a field that only groups others needs no size or type, in a request and in an answer', () => {
  const red = {name: 'red', index: 1, size: 1, type: 'INTEGER'};
  // `red` lies at 1 within `colour`, which lies at 1 within the payload: byte 2 of the 3, counted
  // from 0. `odd` has neither size nor fields and adds no byte.
  const payload = {
    size: 3,
    fields: [
      {name: 'colour', index: 1, fields: [red]},
      {name: 'odd', index: 0},
    ],
  };
  const light = {commandId: 1, name: 'Light', request: payload, response: payload};
  const catalogue = deviceCatalogue({
    categories: [
      {...category, categoryId: 'KETTLE', devices: [{...device(), configuration: {commands: [light]}}]},
    ],
  });
  const command = createDeviceTables(catalogue ?? null).commandsByDevices?.K1?.Light?.({'colour.red': 7});
  // The payload 0, 0, 7 stands between the command id 1 and the closing 0xaa; the answer below is
  // read by the same offsets.
  expect(command?.createPackage(0)).toBe(btoa('\x55\0\x01\0\0\x07\xaa'));
  expect(command?.responseScheme.read(Uint8Array.of(0x55, 0, 1, 0, 0, 7, 0xaa))).toMatchObject({
    'colour.red': 7,
  });
});

test('a program that nothing but its code names is offered too', () => {
  // The id is null here and comes out as the text '0'; the preset is not dropped for it.
  const presets = [{presetNameId: null, name: 'Варка'}] as never;
  const catalogue = deviceCatalogue({
    categories: [{...category, categoryId: 'KETTLE', devices: [device({configuration: {presets}})]}],
  });
  expect(createDeviceTables(catalogue ?? null).presetsByDevices?.K1).toEqual([
    {presetNameId: '0', name: 'Варка'},
  ]);
});

test('a model is told by its names, steps and papers', () => {
  const steps = [{id: '3', title: 'Шаг', imageUrl: 'http://picture', text: 'Нажмите'}];
  // K1 has no instruction and gets the constant; the steps of K2 change their keys, `imageUrl` to
  // `iconUrl` and `text` to `description`.
  const {infoByDevices} = tablesOf(
    device(),
    device({hardwareDeviceName: ['K2'], fullName: 'Чайник', instruction: steps}),
  );
  expect(infoByDevices?.K1).toMatchObject({shortName: 'K1', instructions: INSTRUCTION_NOT_FOUND});
  expect(infoByDevices?.K2).toMatchObject({
    shortName: 'Чайник',
    documentation: [],
    instructions: [
      {id: '3', title: 'Шаг', iconUrl: 'http://picture', iconName: null, description: 'Нажмите'},
    ],
    isDeviceManagmentScreenEnabled: false,
  });
});

// One mode without a priority leaves the list as given, so TY_AP stays first although TY_EZ has 1.
// A missing list falls back to TY_EZ, an empty one does not.
test.each([
  [
    'the smaller priority first',
    [{name: 'TY_AP', priority: 2} as const, {name: 'TY_EZ', priority: 1} as const],
    'TY_EZ',
  ],
  [
    'no priority, no change of order',
    [{name: 'TY_AP'} as const, {name: 'TY_EZ', priority: 1} as const],
    'TY_AP',
  ],
  ['no list', undefined, 'TY_EZ'],
  ['an empty list', [], undefined],
])('pairing mode: %s', (_what, pairingMode, first) => {
  expect(tablesOf(device({pairingMode})).infoByDevices?.K1?.protocolType).toBe(first);
});

describe('a page', () => {
  // Without tables there is no provider, so the hooks see the context's default value.
  const read = <T,>(hook: () => T, tables?: DeviceTables) =>
    renderHook(hook, {
      wrapper: ({children}: PropsWithChildren) =>
        tables ? <DeviceConfigContext value={tables}>{children}</DeviceConfigContext> : children,
    }).result.current;

  const hardwareDeviceName = 'K1';
  const commandNames: ('Start' | 'Stop')[] = ['Start', 'Stop'];

  test('gets the commands that its model has', () => {
    const tables = tablesOf(device({configuration: {commands: [start]}}));
    const {commands} = read(() => useDevicesConfig({commandNames, hardwareDeviceName}), tables);
    // `toEqual` treats an undefined property and an absent one alike, so this holds for either
    // form of the command that K1 lacks.
    expect(commands).toEqual({Start: expect.any(Function), Stop: undefined});
  });

  test('gets nothing for a model that the catalogue lacks, nor without a catalogue', () => {
    for (const tables of [undefined, tablesOf(device({hardwareDeviceName: ['K2']}))]) {
      expect(read(() => useDevicesConfig({commandNames, hardwareDeviceName}), tables)).toEqual({
        commands: null,
      });
      expect(read(() => useDevicesFunctions({hardwareDeviceName}), tables)).toEqual({functions: null});
      const {isDeviceConfigAvailable} = read(useDevicesAvailableConfig, tables);
      expect(isDeviceConfigAvailable('K1')).toBe(false);
    }
  });

  test('is not fooled by a model named like a part of every object', () => {
    // Plain objects inherit `constructor`, so a bare lookup by this name would find a function
    // although the table has no such model.
    const model = {hardwareDeviceName: 'constructor'};
    expect(read(() => useDevicesFunctions(model), tablesOf(device()))).toEqual({functions: null});
  });
});
