import {id, oneOf, record, type Shape} from '@/shared/lib/shape';

export const HOTSPOT_IP = '192.168.237.1';
export const HOTSPOT_PORT = 5678;
/** The port on the phone at which the replies arrive. */
export const LISTENER_PORT = 5679;

export type CommandName = 'getDeviceName' | 'netConfig' | 'exitNetConfig';

type Fields = {ssid?: string; password?: string; server?: string; port?: string};

/** One datagram. The appliance reads ASCII: JSON can write every other letter as a code. */
export const createCommand = (name: CommandName, {ssid, password, server, port}: Fields = {}) =>
  JSON.stringify({cmd: name, ssid, psw: password, server, port}).replace(
    /[^\x20-\x7e]/g,
    letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** A number will do. */
const filled: Shape<string> = value => id(value) || undefined;

/** A datagram that answers any command. */
export const reply = record({cmd_reply: filled});

export const deviceNameReply = record({
  dev_type: filled,
  dev_model: filled,
  dev_sn: filled,
  mqtt_user: filled,
  mqtt_password: filled,
});

/** Any other result says that the appliance didn't take the network. */
export const netConfigReply = record({result: oneOf(['success'])});
