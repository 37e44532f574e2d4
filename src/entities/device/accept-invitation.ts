import {deviceApi, redeem} from '@/shared/api';

/** Takes the device of an invitation into the account. */
export const acceptInvitation = (token: string) =>
  redeem(token, {
    send: async () => (await deviceApi.postV1DevicesShare({gettingGuestAccess: {token}})).data,
    // Not the phone's own list: after a sign-in it is still empty, and every shared device would count as new.
    note: async () => (await listDevices()).map(({id}) => id),
    find: findNew,
  });

/** The one device that others have shared with the account since then. */
const findNew = async (had: string[]) => {
  const shared = (await listDevices()).filter(({id, isOwner}) => !isOwner && !had.includes(id));
  return shared.length === 1 ? shared[0] : undefined;
};

const listDevices = async () => (await deviceApi.getV1Devices()).data.devices;
