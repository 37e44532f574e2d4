import {UPDATE_STATE_INTERVAL} from '@/shared/config/appliances';
import type {GatewayNames} from './commands';
import {connectionless} from './connectionless';
import {sendThroughGateway} from './gateway';
import type {Link} from './link';
import {noAnswer} from './no-answer';

/** Another phone, near the appliance, passes the commands on. */
export const createGatewayLink = (deviceId: string, names: GatewayNames): Link => ({
  ...connectionless,
  deviceId,
  carrier: 'gateway',
  can: command => names[command] !== undefined,
  send: async (command, values) => {
    const name = names[command];
    return name ? sendThroughGateway(deviceId, {name, payload: values}).catch(noAnswer) : null;
  },
  readEvery: UPDATE_STATE_INTERVAL,
  readsAtOnce: true,
});
