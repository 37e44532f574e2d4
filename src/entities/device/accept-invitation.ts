import {deviceApi, redeem} from '@/shared/api';
import {$deviceIds} from './device-model';

/** Takes the device of an invitation into the account. */
export const acceptInvitation = (token: string) =>
  redeem(token, {
    send: async () => (await deviceApi.postV1DevicesShare({gettingGuestAccess: {token}})).data,
    note: () => $deviceIds.getState(),
    find: findNew,
  });

/** The one device that others have shared with the account since then. */
const findNew = async (had: string[]) => {
  const {data} = await deviceApi.getV1Devices();
  const shared = data.devices.filter(({id, isOwner}) => !isOwner && !had.includes(id));
  return shared.length === 1 ? shared[0] : undefined;
};
