/*
 * Lets an owner hand out a link to a device, and lets guests take it up, be listed and be removed.
 * The link's token leads to the device in `world.cloud.invitations` until somebody accepts. Owner
 * and guest hold separate records with different ids, so `hardwareId` is what shows that both mean
 * the same device.
 */
import {randomUUID} from 'node:crypto';
import type {Device, User} from '../user';
import type {World} from '../world';
import {deviceOf} from './devices';
import {type Operations, Refusal} from './operation';

/** A device that its owner lets others use. */
export const sharing: Operations = {
  'GET /v1/devices/share/link': ({world, user, query, headers}) => {
    const token = randomUUID();
    world.cloud.invitations.set(token, deviceOf(user, query.get('device_id')));
    return {sharingLink: `http://${headers.host}/share?token=${token}`};
  },

  // One link lets one person in.
  'POST /v1/devices/share': ({world, user, body}) => {
    const device = world.cloud.invitations.get(body.token);
    if (!device) throw new Refusal(404, 'NotFound');
    // Who has the device already leaves the link to another.
    if (user.devices.some(({hardwareId}) => hardwareId === device.hardwareId))
      throw new Refusal(422, 'DeviceAlreadyConnected');
    // Deleted only after both checks, so a refused attempt doesn't use up the link.
    world.cloud.invitations.delete(body.token);
    // The guest's copy has its own id, belongs to no room yet and is marked as not owned, which is
    // how `guestsOf` recognises it.
    const shared = {...device, id: randomUUID(), roomId: '', isOwner: false};
    user.devices.push(shared);
    return shared;
  },

  'GET /v1/devices/share/users': ({world, user, query}) => {
    const guests = guestsOf(world, deviceOf(user, query.get('device_id')));
    const users = guests.map(({phoneNumber, profile}) => ({
      userId: phoneNumber,
      name: profile.firstName,
      surname: profile.lastName,
    }));
    return {users};
  },

  'DELETE /v1/devices/share/users': ({world, user, query}) => {
    const device = deviceOf(user, query.get('device_id'));
    const guest = guestsOf(world, device).find(({phoneNumber}) => phoneNumber === query.get('user_id'));
    if (!guest) throw new Refusal(404, 'UserNotFound');
    // Compares `hardwareId`, because the guest's record has another id than the owner's.
    guest.devices = guest.devices.filter(({hardwareId}) => hardwareId !== device.hardwareId);
  },
};

/**
 * Looks through all users; the check of `isOwner` leaves out the owner.
 */
function guestsOf(world: World, {hardwareId}: Device): User[] {
  const isShared = (device: Device) => device.hardwareId === hardwareId && !device.isOwner;
  return world.users.filter(({devices}) => devices.some(isShared));
}
