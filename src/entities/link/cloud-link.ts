/*
 * Builds a link that sends named commands through the cloud. Each name is looked up among the
 * reads first, then among the orders, and both go out by `throughCloud`. Failures become the value
 * that `noAnswer` gives.
 */
import {apiErrorGuard, reportUntaken} from '@/shared/api';
import type {Reply} from '@/shared/ble';
import {UPDATE_STATE_INTERVAL} from '@/shared/config/appliances';
import {$sessionNumber} from '@/shared/lib/store';
import {connectionless} from './connectionless';
import type {Link} from './link';
import {noAnswer} from './no-answer';
import type {CloudCommands} from './remote-commands';
import {throughCloud} from './traffic';

/** The appliance has a Wi-Fi connection of its own, by which the cloud speaks to it. */
export const createCloudLink = (
  deviceId: string,
  {reads, orders}: CloudCommands,
  session = $sessionNumber.getState(),
): Link => ({
  ...connectionless,
  deviceId,
  carrier: 'cloud',
  can: command => command in reads || command in orders,
  send: async (name, values) => {
    // The session is taken once, when the link is created, and goes with every command of that
    // link.
    const command = {session, deviceId, name, values};
    const read = reads[name];
    if (read) return throughCloud(command, () => read(deviceId)).then(asReply, noAnswer);
    const order = orders[name];
    if (!order) return null;
    // `values` is spread last, so a `userDeviceId` in it would replace the link's own.
    const body = {userDeviceId: deviceId, ...values} as never;
    // The body of an order's answer is dropped: being fulfilled is the success.
    return throughCloud(command, () => order(body)).then(() => ({success: true}), tellFailure);
  },
  readEvery: UPDATE_STATE_INTERVAL,
  readsAtOnce: true,
});

// An answer without a body is an empty one.
const asReply = (body: unknown): Partial<Reply> => (typeof body === 'object' && body ? {...body} : {});

/**
 * For orders only; a failed read goes straight to `noAnswer` and is not reported here.
 */
const tellFailure = (error: unknown) => {
  apiErrorGuard()(error);
  reportUntaken(error);
  return noAnswer(error);
};
