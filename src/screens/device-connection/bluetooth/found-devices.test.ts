import type {DeviceInfo} from '@/entities/catalogue';
import {mapDeviceToNearDevice, mapToFoundDevice} from './found-devices';

const infoByModel = {
  '8860Z': {type: 'SCALES', categoryName: 'Весы', longName: 'Весы 8860Z'} as DeviceInfo,
};

test('an appliance is shown by its kind, the body-composition scale too, whatever it adds to its model', () => {
  const toFound = mapToFoundDevice({deviceModels: ['8860Z', 'B'], deviceName: 'Весы 8860Z', infoByModel});
  expect(['18860Z-x', undefined, 'B'].map(name => toFound({id: 'AA', name}))).toMatchObject([
    {deviceModel: '8860Z', name: 'Весы', model: 'Весы 8860Z', macAddress: 'AA'},
    {deviceModel: '8860Z', name: 'Весы'},
    {deviceModel: 'B', name: 'Неизвестное устройство'},
  ]);
});

test('near appliances that the catalogue lacks can be tried all the same', () => {
  const near = mapDeviceToNearDevice(infoByModel, [
    {id: 'AA', name: '08860Z'},
    {id: 'BB', name: 'constructor'},
  ]);
  expect(near).toMatchObject([
    {deviceId: 'AA', deviceModel: '8860Z', type: 'SCALES', deviceTitle: 'Весы', deviceName: 'Весы 8860Z'},
    {deviceId: 'BB', deviceModel: 'constructor', type: 'KETTLE', deviceTitle: 'Неизвестное устройство'},
  ]);
});

test('two near appliances of one model are told apart by their addresses', () => {
  const near = mapDeviceToNearDevice(infoByModel, [
    {id: 'AA', name: '8860Z'},
    {id: 'BB', name: '8860Z-x'},
    {id: 'CC', name: 'other'},
  ]);
  expect(near.map(({deviceName}) => deviceName)).toEqual([
    'Весы 8860Z, AA',
    'Весы 8860Z, BB',
    'Неизвестное устройство',
  ]);
});
