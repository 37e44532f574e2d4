/*
 * Lists, creates, renames and deletes the user's rooms, keeping the devices' `roomId` in step when
 * a room goes.
 */
import {randomUUID} from 'node:crypto';
import {type Operations, Refusal} from './operation';

export const rooms: Operations = {
  'GET /v1/rooms': ({user}) => ({rooms: user.rooms}),

  'POST /v1/rooms': ({user, body}) => {
    if (!body.roomName) throw new Refusal(400, 'ValidationError');
    user.rooms.push({id: randomUUID(), roomName: body.roomName});
  },

  'PUT /v1/rooms/{roomId}': ({user, path, body}) => {
    const room = user.rooms.find(({id}) => id === path.roomId);
    if (!room) throw new Refusal(404, 'RoomNotFound');
    room.roomName = body.name;
  },

  // The room's devices move to another.
  'DELETE /v1/rooms/{roomId}': ({user, path}) => {
    user.rooms = user.rooms.filter(({id}) => id !== path.roomId);
    const [first] = user.rooms;
    // The room is already out of the list, so `first` is one that stays. With no room left the
    // devices get an empty `roomId`.
    for (const device of user.devices) if (device.roomId === path.roomId) device.roomId = first?.id ?? '';
  },
};
