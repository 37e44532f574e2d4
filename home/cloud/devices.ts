import type {User} from '../world';
import {type Operations, Refusal} from './operation';

export const devices: Operations = {
  'GET /v1/devices': ({user}) => ({devices: user.devices}),

  'DELETE /v1/devices': ({user, query}) => {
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
};

function deviceOf(user: User, wanted: string | null | undefined) {
  const device = user.devices.find(({id}) => id === wanted);
  if (!device) throw new Refusal(404, 'DeviceNotFound');
  return device;
}
