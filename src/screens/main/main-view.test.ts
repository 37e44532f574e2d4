/*
 * Checks viewOf on small accounts: when the room tabs appear, and which devices a chosen room
 * shows. The helpers fill in little more than the ids that viewOf reads, hence the cast to
 * LocalDevice.
 */
import type {LocalDevice} from '@/entities/device';
import {viewOf} from './main-view';

const inRoom = (roomId: string) => ({roomId}) as LocalDevice;
const rooms = (...ids: string[]) => ids.map(id => ({id, name: id}));

// The last two rows differ in one device: with a single room, tabs appear only if something lies
// outside it, as otherwise the room and the full list would show the same.
test.each([
  ['no devices', [], rooms('a', 'b'), false],
  ['no rooms', [inRoom('a')], [], false],
  ['two rooms', [inRoom('a')], rooms('a', 'b'), true],
  ['one room with everything in it', [inRoom('a'), inRoom('a')], rooms('a'), false],
  ['one room and a device outside', [inRoom('a'), inRoom('')], rooms('a'), true],
])('tabs with %s', (_what, devices, all, hasTabs) => {
  expect(viewOf({devices, rooms: all, chosenRoomId: null}).hasTabs).toBe(hasTabs);
});

test('a room shows its own devices; once it has gone, all are shown', () => {
  const devices = [inRoom('a'), inRoom('b'), inRoom('')];
  const account = {devices, chosenRoomId: 'b'};
  expect(viewOf({...account, rooms: rooms('a', 'b')})).toMatchObject({
    activeRoomId: 'b',
    devices: [inRoom('b')],
    totalDevices: 3,
  });
  // Room b is still chosen but no longer listed, so all three devices come back in their order.
  expect(viewOf({...account, rooms: rooms('a')})).toMatchObject({activeRoomId: null, devices});
});
