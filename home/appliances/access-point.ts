import type {createPhone} from '../radio/phone';
import type {createWifiKettle} from './wifi-kettle';

type Options = {
  model: string;
  serialNumber: string;
  /** The network that the appliance is to join. */
  homeNetwork: {name: string; password: string};
  phone: ReturnType<typeof createPhone>;
  /** What it is once it has joined. */
  kettle: ReturnType<typeof createWifiKettle>;
};

/**
 * A Wi-Fi appliance in set-up mode: it opens a network of its own, tells whoever joins it what it is, and takes
 * the way to the home network and to the broker.
 */
export const createAccessPoint = ({model, serialNumber, homeNetwork, phone, kettle}: Options) => {
  kettle.stop();
  kettle.isInReach = false;
  const accessPoint = {
    /** The name of its network. */
    name: `${model}-${serialNumber.slice(-4)}`,
    serialNumber,
    kettle,
    address: '192.168.237.1',
    port: 5678,
    isOpen: true,
    /** What it has been told to join. */
    configured: null as null | {ssid: string; server: string; port: string},
    receive(text: string, reply: (text: string) => void) {
      const {cmd, ...fields} = JSON.parse(text);
      const answer = commands[cmd]?.(fields);
      if (answer) reply(JSON.stringify({cmd_reply: cmd, ...answer}));
    },
  };

  const commands: Record<string, (fields: Record<string, string>) => object | undefined> = {
    getDeviceName: () => ({
      dev_type: 'wifi',
      dev_model: model,
      dev_sn: serialNumber,
      mqtt_user: serialNumber,
      mqtt_password: 'broker-password',
    }),
    netConfig: ({ssid = '', psw, server = '', port = ''}) => {
      accessPoint.configured = {ssid, server, port};
      // It finds out only when it leaves its own network.
      kettle.isInReach = ssid === homeNetwork.name && psw === homeNetwork.password;
      return {result: 'success'};
    },
    exitNetConfig: () => {
      accessPoint.isOpen = !kettle.isInReach;
      phone.change({wifi: {name: homeNetwork.name, frequency: 2437}}); // the phone falls back to the one it knows
      return undefined;
    },
  };
  return accessPoint;
};
