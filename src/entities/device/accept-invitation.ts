import {createEvent} from 'effector';
import {deviceApi, redeem} from '@/shared/api';
import {list, record, type Shaped, text} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

/** A token that has served is no secret any more. */
const invitation = record({token: text, deviceId: text});

type Invitation = Shaped<typeof invitation>;

const accepted = createEvent<Invitation>();

const $accepted = createAppStore<Invitation[]>([], {
  session: true,
  persist: 'invitations',
  shape: list(invitation),
}).on(accepted, (known, one) => [...known.filter(({token}) => token !== one.token), one]);

/** Takes the device of an invitation into the account. A link serves once: who presses it again has the device already. */
export const acceptInvitation = async (token: string) => {
  const device = (await findAccepted(token)) ?? (await accept(token));
  accepted({token, deviceId: device.id});
  return device;
};

const findAccepted = async (token: string) => {
  const known = $accepted.getState().find(one => one.token === token);
  return known && (await listDevices()).find(({id}) => id === known.deviceId);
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
