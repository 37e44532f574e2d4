/*
 * Keeps the list of devices on a user's account: shows it, adds to it, renames, moves and removes.
 * Changes are made in place on the user's own objects in the world, so later requests see them at
 * once. The routes that change or remove a device find it through deviceOf, which other parts of
 * the cloud use too.
 */
import {randomUUID} from 'node:crypto';
import {listed} from '../household';
import type {User} from '../user';
import {models} from './catalogue/models';
import {type Operations, Refusal} from './operation';

export const devices: Operations = {
  'GET /v1/devices': ({user, headers}) => ({
    devices: user.devices.map(device => ({
      ...device,
      categoryPictureURL: device.categoryPictureURL && `http://${headers.host}${device.categoryPictureURL}`,
    })),
  }),

  'DELETE /v1/devices': ({user, query}) => {
    // Throws for an unknown id, so the splice below never gets an index of -1, which would remove
    // the last device.
    const device = deviceOf(user, query.get('id'));
    user.devices.splice(user.devices.indexOf(device), 1);
  },

  'PUT /v1/devices/settings/name/{typeId}': ({user, path, body}) => {
    deviceOf(user, path.typeId).name = body.name;
  },

  'PUT /v1/devices/settings/room/{typeId}': ({user, path, body}) => {
    deviceOf(user, path.typeId).roomId = body.roomId;
  },

  'PUT /v1/devices/managedByGateway': ({user, body}) => {
    deviceOf(user, body.userDeviceId).managedByGateway = body.managedByGateway;
  },

  'POST /v1/devices/connections': ({world, user, body}) => {
    const {connectionPin, name, modelType, DeviceType, macAddress, hardwareId, roomId} = body;
    const model = models.find(({hardwareDeviceName}) => hardwareDeviceName.includes(modelType));
    if (!model || !connectionPin || !name) throw new Refusal(400, 'ValidationError');
    // Looks through every user's devices, but only an entry marked isOwner blocks a new
    // connection.
    const isKnown = world.users.some(({devices}) =>
      devices.some(device => device.hardwareId === hardwareId && device.isOwner),
    );
    if (isKnown) throw new Refusal(409, 'DeviceAlreadyConnected');
    // The protocol comes from the catalogue, not from the phone's request.
    user.devices.push(
      listed({
        id: randomUUID(),
        connectionPin,
        name,
        modelType,
        categoryType: DeviceType,
        macAddress,
        hardwareId,
        roomId,
        protocol: model.protocol,
      }),
    );
  },
};

/**
 * Returns the live object, not a copy, so assigning to its fields changes the account. A missing
 * id matches nothing and gives the same 404 as an unknown one.
 */
export function deviceOf(user: User, wanted: string | null | undefined) {
  const device = user.devices.find(({id}) => id === wanted);
  if (!device) throw new Refusal(404, 'DeviceNotFound');
  return device;
}
