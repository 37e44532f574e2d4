import {UPDATE_STATE_INTERVAL} from '@/shared/config/appliances';
import {$sessionNumber} from '@/shared/lib/store';
import {connectionless} from './connectionless';
import {sendThroughGateway} from './gateway';
import type {Link} from './link';
import {noAnswer} from './no-answer';
import {purposeOf} from './purpose';
import type {GatewayNames} from './remote-commands';
import {throughCloud} from './traffic';

/** Another phone, near the appliance, passes the commands on. */
export const createGatewayLink = (
  deviceId: string,
  names: GatewayNames,
  session = $sessionNumber.getState(),
): Link => ({
  ...connectionless,
  deviceId,
  carrier: 'gateway',
  can: command => names[command] !== undefined,
  send: async (command, values) => {
    const name = names[command];
    if (!name) return null;
    const ask = () => sendThroughGateway(deviceId, {name, payload: values});
    // A state that the gateway can't tell says that the appliance is out of its reach.
    const silence = purposeOf(command) === 'reading' ? {} : null;
    return throughCloud({session, deviceId, name: command, values}, ask).then(
      reply => reply ?? silence,
      noAnswer,
    );
  },
  readEvery: UPDATE_STATE_INTERVAL,
  readsAtOnce: true,
});
