/*
 * Drives the provider, the store and the lookup hook together against a fake cloud. Each test
 * opens the app, changes the account's devices and then checks which models are known and what was
 * asked for. The stores and the query client are shared by the tests, so they are emptied around
 * each one.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {DeviceModel, type DeviceWithToken} from '@/entities/device';
import type {DeviceCatalogue} from '@/shared/api';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {DevicesConfigProvider, updateDevicesConfig, useDevicesAvailableConfig} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <DevicesConfigProvider>{children}</DevicesConfigProvider>
  </QueryClientProvider>
);

/**
 * Each call builds a new array of new objects. The provider compares by identity, so even a list
 * of the same models counts as a change.
 */
const list = (...models: string[]) =>
  DeviceModel.replaceDevices(models.map((model, id) => ({id: String(id), model}) as DeviceWithToken));

/**
 * One device that carries all the given names, so every model named becomes known and no other.
 */
const catalogueOf = (...hardwareDeviceName: string[]): DeviceCatalogue => ({
  categories: [
    {
      categoryId: 'KETTLE',
      categoryTitle: '',
      pictureUrl: '',
      devices: [{hardwareDeviceName, deviceTitle: '', fullName: '', protocol: 'BLE'}],
    },
  ],
});

/**
 * The address is the second word of the request; the repeated parameter comes back in its order,
 * with duplicates.
 */
const modelsIn = (request: string) => new URL(request.split(' ')[1] ?? '').searchParams.getAll('modelIds');

/**
 * isKnown looks at the latest render each time it is called, so it can be asked again after every
 * change.
 */
const openApp = () => {
  const {result} = renderHook(useDevicesAvailableConfig, {wrapper});
  return {isKnown: (model: string) => result.current.isDeviceConfigAvailable(model)};
};

beforeEach(() => {
  resetSessionDomainStores();
  cancelSnack(undefined);
});

afterEach(() => act(() => queryClient.clear()));

test('the kept catalogue serves at once; it is read again when the devices change, equal ones too', async () => {
  const sent = fakeCloud(({request}) => ({data: catalogueOf(...modelsIn(request))}));
  updateDevicesConfig(catalogueOf('K1'));
  list('K1');
  const {isKnown} = openApp();
  expect(isKnown('K1')).toBe(true);
  // The devices of the first render count as served already, so opening the app asks for nothing.
  expect(sent).toEqual([]);

  act(() => list('K1'));
  await waitFor(() => expect(sent).toHaveLength(1));
  // The blank model is dropped before the request, the duplicate is not: K2 is asked for twice.
  act(() => list('K2', '', 'K2'));
  await waitFor(() => expect(isKnown('K2')).toBe(true));
  expect(isKnown('K1')).toBe(false);
  expect(sent.map(({request}) => modelsIn(request))).toEqual([['K1'], ['K2', 'K2']]);

  // With no devices there is nothing to ask, so no request leaves and the last catalogue stays.
  act(() => list());
  expect(isKnown('K2')).toBe(true);
  expect(sent).toHaveLength(2);
});

test('devices that change while the first catalogue is under way get their own', async () => {
  const answers: (() => void)[] = [];
  fakeCloud(
    ({request}) => new Promise(done => answers.push(() => done({data: catalogueOf(...modelsIn(request))}))),
  );
  const {isKnown} = openApp();
  act(() => list('K1'));
  await waitFor(() => expect(answers).toHaveLength(1));
  act(() => list('K2'));
  await waitFor(() => expect(answers).toHaveLength(2));
  // The second request is answered first. The late answer for K1 must not take the place of K2's.
  await act(async () => answers[1]?.());
  await act(async () => answers[0]?.());
  await waitFor(() => expect(isKnown('K2')).toBe(true));
  expect(isKnown('K1')).toBe(false);
});

test('a refused catalogue is told once, and the last one goes on serving', async () => {
  fakeCloud(() => ({status: 404}));
  updateDevicesConfig(catalogueOf('K1'));
  const {isKnown} = openApp();
  act(() => list('K1', 'K2'));
  await waitFor(() =>
    expect($notifications.getState().map(({payload}) => payload.message)).toEqual([
      'Ошибка загрузки конфигурации устройств. Попробуйте ещё раз.',
    ]),
  );
  expect(isKnown('K1')).toBe(true);
});

test('a catalogue that a cloud in trouble did not give is asked for again', async () => {
  jest.useFakeTimers();
  // The request is counted before its answer is made, so a length of 1 means the first one: it
  // gets the 502, the next one the catalogue.
  const sent = fakeCloud(() => (sent.length === 1 ? {status: 502} : {data: catalogueOf('K1')}));
  const {isKnown} = openApp();
  act(() => list('K1'));
  // One minute leaves room for the retry. Asking stops after the good answer, hence two requests
  // and no more.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([isKnown('K1'), sent.length]).toEqual([true, 2]);
  jest.useRealTimers();
});
