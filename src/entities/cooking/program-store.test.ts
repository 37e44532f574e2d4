/*
 * Checks how a family's programs are kept by device: what an update merges, replaces or clears,
 * what reaches the phone's storage, and what becomes of an entry when its device is lost or gets
 * another id. The tests drive the store through its hook or its events and change the device list
 * through `DeviceModel`, whose events the store follows. Each store has a key of its own, so no
 * test reads what another has written.
 */
import {act, renderHook} from '@testing-library/react-native';
import {DeviceModel, type DeviceWithToken} from '@/entities/device';
import {flag, number, record} from '@/shared/lib/shape';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {keyValue} from '@/shared/platform/key-value';
import {cookTime, createProgramStore, useProgram} from './program-store';

const shape = record({}, {programId: number, temperature: number, cookTime, isGrill: flag});

test('a program stays on the phone field by field, by device, and is written only when it has changed', () => {
  const store = createProgramStore('testStore', shape);
  const {result} = renderHook(() => useProgram(store, 'oven'));
  const written = jest.spyOn(keyValue, 'set');
  // Reads the stored text, not the state, so it shows what a restart would find.
  const kept = () => JSON.parse(keyValue.get('testStore') ?? '').oven;
  // A second device stands by to show that nothing done to the oven touches it.
  store.updateDeviceProgram({deviceId: 'other', programId: 9});

  // 0 is a program like any other and must not be taken for none.
  act(() => result.current.setProgram(0));
  act(() => result.current.updateProgram({temperature: 200, cookTime: {hours: 0, minutes: 45}}));
  expect(result.current.program).toEqual({programId: 0, temperature: 200, cookTime: {hours: 0, minutes: 45}});
  written.mockClear();
  // Equal values in a new object: the store gets its old state back by reference, so there is no
  // update and no write.
  act(() => result.current.updateProgram({temperature: 200, cookTime: {hours: 0, minutes: 45}}));
  expect(written).not.toHaveBeenCalled();

  // The reset at sign-out must leave the program, on which the next update builds.
  act(() => resetSessionDomainStores());
  // The field stays in the state as undefined; JSON leaves it out.
  act(() => result.current.updateProgram({temperature: undefined}));
  expect(kept()).toEqual({program: {programId: 0, cookTime: {hours: 0, minutes: 45}}});
  // Choosing a program drops the cooking time of the one before, where an update would have
  // merged.
  act(() => result.current.setProgram(3));
  expect(kept()).toEqual({program: {programId: 3}});
  act(() => result.current.updateProgram(null));
  expect(result.current.program).toEqual({});
  expect(store.$deviceState.getState().other).toEqual({program: {programId: 9}});
});

test('the program of a device that the account has lost is forgotten, not that of one whose user signs out', () => {
  const store = createProgramStore('lostStore', shape);
  const list = (...ids: string[]) =>
    act(() => DeviceModel.replaceDevices(ids.map(id => ({id}) as DeviceWithToken)));
  const kept = () => Object.keys(store.$deviceState.getState());
  list('oven', 'cooker', 'baker');
  for (const deviceId of ['oven', 'cooker', 'baker']) store.setNewProgram({deviceId, programId: 1});
  // The baker is missing from a list that had it, which counts as lost.
  list('oven', 'cooker');
  expect(kept()).toEqual(['oven', 'cooker']);
  act(() => DeviceModel.removeDeviceById('cooker'));
  expect(kept()).toEqual(['oven']);
  // After the reset the oven's absence from the next list is no loss, so its program stays.
  act(() => resetSessionDomainStores());
  list('of-another-user');
  expect(kept()).toEqual(['oven']);
});

test('a program goes on under the id by which the cloud lists its device, also where the app learns it first', () => {
  const store = createProgramStore('movedStore', shape);
  // The id changes while the MAC address stays, which marks it as the same device.
  const list = (id: string) => DeviceModel.replaceDevices([{id, macAddress: 'AA:01'} as DeviceWithToken]);
  list('made');
  store.setNewProgram({deviceId: 'made', programId: 1});
  // Taken before the id changes, so this text still has the program under `made`.
  const early = keyValue.get('movedStore');
  list('listed');
  list('listed again');
  expect(store.$deviceState.getState()).toEqual({'listed again': {program: {programId: 1}}});

  // The old text has to be there before the store is created. Both changes of id are then caught
  // up with, from `made` through `listed` to `listed again`.
  keyValue.set('lateStore', early ?? '');
  expect(createProgramStore('lateStore', shape).$deviceState.getState()).toEqual({
    'listed again': {program: {programId: 1}},
  });
});
