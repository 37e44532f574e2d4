import {deviceApi, redeem} from '@/shared/api';
import {resetSessionDomainStores} from '@/shared/lib/store';

/** The device's id by the token that has brought it. */
const accepted = new Map<string, string>();
resetSessionDomainStores.watch(() => accepted.clear());

/** Takes the device of an invitation into the account. A link serves once: who presses it again has the device already. */
export const acceptInvitation = async (token: string) => {
  const device = (await findAccepted(token)) ?? (await accept(token));
  accepted.set(token, device.id);
  return device;
};

const findAccepted = async (token: string) => {
  const wanted = accepted.get(token);
  return wanted ? (await listDevices()).find(({id}) => id === wanted) : undefined;
};

const accept = (token: string) =>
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
