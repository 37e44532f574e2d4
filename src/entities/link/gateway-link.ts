import {gatewayCommands, UPDATE_STATE_INTERVAL} from '@/shared/config/appliances';
import {sendThroughGateway} from './gateway';
import type {Link} from './link';

/** Another phone holds the connection: this one is always ready. */
export const createGatewayLink = (userDeviceId: string): Link => ({
  state: 'ready',
  can: command => gatewayCommands[command] !== undefined,
  send: async (command, values) => {
    const name = gatewayCommands[command];
    return name ? sendThroughGateway(userDeviceId, {name, payload: values}).catch(() => null) : null; // no answer
  },
  reconnect: async () => undefined,
  readEvery: UPDATE_STATE_INTERVAL,
});
