/*
 * Checks how advertised peripherals become rows of the two lists: which model a name gives, what
 * stands in for an unknown one, and when an address is added.
 */
import type {DeviceInfo} from '@/entities/catalogue';
import {mapDeviceToNearDevice, mapToFoundDevice} from './found-devices';

const infoByModel = {
  '8860Z': {type: 'SCALES', categoryName: 'Весы', longName: 'Весы 8860Z'} as DeviceInfo,
};

test('an appliance is shown by its kind, the body-composition scale too, whatever it adds to its model', () => {
  const toFound = mapToFoundDevice({deviceModels: ['8860Z', 'B'], deviceName: 'Весы 8860Z', infoByModel});
  // Passing toFound to map gives it the whole list, which it needs to spot namesakes. The first
  // two both read "Весы" and get AA0 and AA1; "B" is alone under its name and gets no address.
  const found = ['18860Z-x', undefined, 'B'].map((name, place) => ({id: `AA${place}`, name})).map(toFound);
  expect(found).toMatchObject([
    {deviceModel: '8860Z', name: 'Весы', model: 'Весы 8860Z, AA0', macAddress: 'AA0'},
    {deviceModel: '8860Z', name: 'Весы', model: 'Весы 8860Z, AA1'},
    {deviceModel: 'B', name: 'Неизвестное устройство', model: 'Весы 8860Z'},
  ]);
});

test('near appliances that the catalogue lacks can be tried all the same', () => {
  const near = mapDeviceToNearDevice(infoByModel, [
    {id: 'AA', name: '08860Z'},
    {id: 'BB', name: 'constructor'},
  ]);
  // "constructor" exists on every plain object's prototype, so it shows that the lookup accepts
  // own keys alone.
  expect(near).toMatchObject([
    {deviceId: 'AA', deviceModel: '8860Z', type: 'SCALES', deviceTitle: 'Весы', deviceName: 'Весы 8860Z'},
    {deviceId: 'BB', deviceModel: 'constructor', type: 'KETTLE', deviceTitle: 'Неизвестное устройство'},
  ]);
});

test('near appliances whose rows would read the same are told apart by their addresses, which no other page hears of', () => {
  const kettle = {type: 'KETTLE', categoryName: 'Чайник', longName: 'Чайник A310V'} as DeviceInfo;
  // Two models share one longName, so rows are compared by the text shown and not by model.
  const near = mapDeviceToNearDevice({...infoByModel, A310V: kettle, A320V: kettle}, [
    {id: 'AA', name: 'A310V'},
    {id: 'BB', name: 'A320V'},
    {id: 'CC', name: '8860Z'},
  ]);
  expect(near.map(({caption}) => caption)).toEqual(['Чайник A310V, AA', 'Чайник A310V, BB', 'Весы 8860Z']);
  expect(near[1]).toMatchObject({deviceName: 'Чайник A310V'});
});
