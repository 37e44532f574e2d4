/*
 * Checks that the three kinds of link keep one contract, whatever carries a command: `can` tells
 * what the model has, and `send` resolves with a reply or null. The links are built directly, on
 * mocked connections and requests or a fake cloud. The last table renders `useLink` itself to see
 * which carrier it picks.
 */
import {renderHook} from '@testing-library/react-native';
import {AxiosError} from 'axios';
import {createElement, type PropsWithChildren} from 'react';
import {createDeviceTables, DeviceConfigContext, type DeviceTables} from '@/entities/catalogue';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {createDeviceCommands} from '@/shared/ble';
import {jsonToBase64} from '@/shared/lib/json';
import {$notifications} from '@/shared/lib/snack';
import {createBluetoothLink} from './bluetooth-link';
import {createCloudLink} from './cloud-link';
import {createGatewayLink} from './gateway-link';
import {remoteCommandsOf} from './remote-commands';
import {useLink} from './use-link';

const payload = {size: 1, fields: [{name: 'isSound', index: 0, size: 1, type: 'BOOLEAN'}]};
/**
 * The only command of this model, so `can('Start')` is false over Bluetooth even though the
 * connection is ready.
 */
const {commands} = createDeviceCommands({
  deviceConfig: {
    configuration: {commands: [{commandId: 30, name: 'SetisSound', request: payload, response: payload}]},
  },
});

describe('over Bluetooth', () => {
  const linkWith = (sendCommand: jest.Mock) =>
    createBluetoothLink(
      'my-kettle',
      {state: 'ready', sendCommand, reconnect: jest.fn(), keep: jest.fn()},
      commands,
    );

  test('a command goes out by its name, and comes back with its values alone', async () => {
    // The mock answers with a whole packet; the link has to drop `startByte`, `packageId`,
    // `commandId` and `endByte` and keep `isSound`.
    const send = jest
      .fn()
      .mockResolvedValue({startByte: 0x55, packageId: 7, commandId: 30, isSound: true, endByte: 0xaa});
    expect(await linkWith(send).send('SetisSound', {isSound: true})).toEqual({isSound: true});
    // Package number 0, then command 30 and the value true as one byte 1, between the start byte
    // 0x55 and the end byte 0xaa.
    expect(send.mock.calls[0][0].createPackage(0)).toBe(
      Buffer.from([0x55, 0, 30, 1, 0xaa]).toString('base64'),
    );
  });

  test('what the model lacks can not be sent, nor does a failure reach the page', async () => {
    const link = linkWith(jest.fn().mockRejectedValue(new Error('No answer')));
    expect([link.can('SetisSound'), link.can('Start')]).toEqual([true, false]);
    expect(await link.send('Start')).toBeNull();
    expect(await link.send('SetisSound')).toBeNull();
  });
});

describe('through the cloud', () => {
  const stop = jest.fn(async (_body: object) => '');
  // `GetNothing` resolves with an empty text where the type promises an object, and the link has
  // to turn that into an empty reply.
  const link = createCloudLink('my-kettle', {
    reads: {GetFullProgram: async id => ({id}), GetNothing: async () => '' as unknown as object},
    orders: {Stop: stop},
  });

  test('an order tells the device and its values, and has succeeded when it is answered', async () => {
    expect(await link.send('Stop', {isSound: true})).toEqual({success: true});
    expect(stop).toHaveBeenCalledWith({userDeviceId: 'my-kettle', isSound: true});
    expect([link.can('Stop'), link.can('Start')]).toEqual([true, false]);
  });

  test('a state without a body says nothing', async () => {
    expect(await link.send('GetFullProgram')).toEqual({id: 'my-kettle'});
    expect(await link.send('GetNothing')).toEqual({});
  });

  test('whoever has given an order hears that it failed', async () => {
    // `stop` is shared by the tests here and rejects from now on, so a test that needs it to
    // succeed has to come earlier.
    stop.mockRejectedValue(new AxiosError('No network'));
    expect(await link.send('Stop')).toBeNull();
    expect($notifications.getState()).toHaveLength(1);
  });
});

describe('through the gateway', () => {
  const answerWith = (body?: string) => fakeCloud(() => ({data: {body}}));
  // This model has no names of its own in `gatewayByModel`, so `SetFullProgram` goes out as
  // `setProgram`.
  const {gateway} = remoteCommandsOf({type: 'KETTLE', model: 'VT-A310V'});

  test('a command goes out with its values in base64, an empty text for none', async () => {
    const sent = answerWith(jsonToBase64({success: true}));
    const link = createGatewayLink('my-kettle', gateway);
    expect(await link.send('SetFullProgram', {program: 1, 'startColor.colorRed': 2})).toEqual({
      success: true,
    });
    // An empty object still counts as values and is encoded as `{}`; absent values, as for `Start`
    // below, give the empty text.
    await link.send('SetFullProgram', {});
    await link.send('Start');
    expect(sent.map(({body}) => JSON.parse(String(body)))).toEqual([
      {
        userDeviceId: 'my-kettle',
        command: 'setProgram',
        body: btoa('{"program":1,"startColor.colorRed":2}'),
      },
      {userDeviceId: 'my-kettle', command: 'setProgram', body: btoa('{}')},
      {userDeviceId: 'my-kettle', command: 'startProgram', body: ''},
    ]);
  });

  test('without a body an order has failed, and a state says nothing; a failed request is no answer', async () => {
    const {send} = createGatewayLink('my-kettle', gateway);
    answerWith();
    expect(await send('Start')).toBeNull();
    expect(await send('GetFullProgram')).toEqual({});
    // A body that holds an empty object is an answer, so even an order gets `{}` and not null.
    answerWith(jsonToBase64({}));
    expect(await send('Start')).toEqual({});
    // The request itself fails here, so `noAnswer` gives null for a reading too, not the `{}` of
    // an appliance out of reach.
    fakeCloud(() => 'none');
    expect(await send('GetFullProgram')).toBeNull();
  });
});

test.each([
  ['a Wi-Fi model is commanded by the cloud', {protocol: 'WIFI'}, {}, 'cloud'],
  ['what a gateway manages goes through it', {protocol: 'WIFI'}, {isManagedByGateway: true}, 'gateway'],
  ['any other is near', {protocol: 'BLE'}, {}, 'bluetooth'],
  ['an oven that the cloud has no commands for is near too', {protocol: 'WIFI'}, {type: 'OVEN'}, 'bluetooth'],
])('every page finds by itself what carries the commands: %s', (_what, info, differing, carrier) => {
  // The protocol comes from the catalogue under the model KETTLE, which the oven row keeps. That
  // row is Wi-Fi too, but `ovenCommands` has no `cloud`, so `useLink` falls back to Bluetooth.
  const tables = {...createDeviceTables(null), infoByDevices: {KETTLE: info}} as unknown as DeviceTables;
  const device = {
    ...{id: '1', type: 'KETTLE' as const, model: 'KETTLE', macAddress: 'AA', isManagedByGateway: false},
    pairToken: async () => [],
    ...(differing as object),
  };
  const wrapper = ({children}: PropsWithChildren) =>
    createElement(DeviceConfigContext, {value: tables}, children);
  expect(renderHook(() => useLink(device), {wrapper}).result.current.carrier).toBe(carrier);
});
