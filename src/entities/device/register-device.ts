import {createEvent} from 'effector';
import {type CreateDevicesRequest, deviceApi, hasStatus} from '@/shared/api';
import {createAppStore} from '@/shared/lib/store';
import {$devicesStore, removeDeviceById} from './device-model';

const foundNew = createEvent<string>();

/** By hardware id: what the account lacked before its registration was first sent. A later try finds it there. */
const $newDevices = createAppStore<string[]>([], {session: true}).on(foundNew, (found, hardwareId) => [
  ...found,
  hardwareId,
]);

/**
 * Puts an appliance into the account. If it is there already, since an answer was lost or it is being set up anew, it
 * takes the name and the room. One that has been paired anew since then obeys nobody who has the old token: it takes the
 * old one's place. One that belongs to somebody else is refused with 409.
 */
export const registerDevice = async (request: CreateDevicesRequest) => {
  const {hardwareId} = request;
  const register = () => deviceApi.postV1DevicesConnections({createDevicesRequest: request});
  if (!$devicesStore.getState().some(device => device.hardwareId === hardwareId)) foundNew(hardwareId);
  try {
    await register();
    foundNew(hardwareId); // whatever the phone's list says of it
  } catch (error) {
    const own = hasStatus(error, 409) && (await findOwn(hardwareId));
    if (!own) throw error;
    if (own.connectionPin && !isSameToken(own.connectionPin, request.connectionPin)) {
      await deviceApi.deleteV1Devices({id: own.id});
      removeDeviceById(own.id);
      foundNew(hardwareId);
      await register();
    } else {
      await change(own, request);
    }
  }
  return {isNew: $newDevices.getState().includes(hardwareId)};
};

/** The cloud may leave out the "=" with which the text of a token ends. */
const isSameToken = (one: string, other: string) => withoutPadding(one) === withoutPadding(other);

const withoutPadding = (base64: string) => base64.replace(/=+$/, '');

const findOwn = async (wanted: string) => {
  const {data} = await deviceApi.getV1Devices();
  return data.devices.find(({hardwareId, isOwner}) => isOwner && wanted && hardwareId === wanted);
};

type Settings = {name: string; roomId: string};

const change = async (device: Settings & {id: string}, {name, roomId}: Settings) => {
  const typeId = device.id;
  if (device.name !== name) {
    await deviceApi.putV1DevicesSettingsNameTypeId({typeId, updateSettingsNameRequest: {name}});
  }
  if (device.roomId !== roomId) {
    await deviceApi.putV1DevicesSettingsRoomTypeId({typeId, updateSettingsRoomRequest: {roomId}});
  }
};
