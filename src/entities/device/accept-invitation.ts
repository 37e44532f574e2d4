import {createEvent} from 'effector';
import {deviceApi, isTemporary} from '@/shared/api';
import {createAppStore} from '@/shared/lib/store';
import {$devicesStore} from './device-model';

const sent = createEvent<{token: string; had: string[]}>();
const answered = createEvent<string>();

/** By the token of an invitation that the cloud has not answered: the devices that the account had before it was sent. */
const $unanswered = createAppStore<Record<string, string[]>>({}, {session: true})
  .on(sent, (others, {token, had}) => ({...others, [token]: had}))
  .on(answered, (all, token) => Object.fromEntries(Object.entries(all).filter(([other]) => other !== token)));

/**
 * Takes the device of an invitation into the account. A refusal may mean that an earlier try was accepted, whose answer was
 * lost: then the account has the device by now.
 */
export const acceptInvitation = async (token: string) => {
  const had = $unanswered.getState()[token];
  if (!had) sent({token, had: $devicesStore.getState().map(({id}) => id)});
  try {
    const {data} = await deviceApi.postV1DevicesShare({gettingGuestAccess: {token}});
    answered(token);
    return data;
  } catch (failure) {
    if (isTemporary(failure)) throw failure;
    const found = had && (await findNew(had));
    answered(token);
    if (found) return found;
    throw failure;
  }
};

/** The one device that others have shared with the account since then. */
const findNew = async (had: string[]) => {
  const {data} = await deviceApi.getV1Devices();
  const shared = data.devices.filter(({id, isOwner}) => !isOwner && !had.includes(id));
  return shared.length === 1 ? shared[0] : undefined;
};
