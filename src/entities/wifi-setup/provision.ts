import {delay} from '@/shared/lib/delay';
import {parseJson} from '@/shared/lib/json';
import type {Shape} from '@/shared/lib/shape';
import {startPatience} from '@/shared/lib/while-in-front';
import type {Udp} from '@/shared/platform/udp';
import {
  type CommandName,
  createCommand,
  deviceNameReply,
  HOTSPOT_IP,
  HOTSPOT_PORT,
  LISTENER_PORT,
  netConfigReply,
  reply,
} from './commands';

export type SoftApDeviceInfo = {
  /** The serial number. */
  deviceId: string;
  deviceModel: string;
  mqttUserName: string;
  mqttPassword: string;
};

type Network = {ssid: string; password: string; server: string; port: string};

/** "refused": the appliance has said no. "lost": it could not be told, or says nothing. */
class ProvisioningError extends Error {
  constructor(
    readonly reason: 'refused' | 'lost',
    cause?: unknown,
  ) {
    super(`The appliance was not set up: ${reason}`, {cause});
  }
}

/** The appliance wants time between two datagrams. */
const PAUSE_MS = 500;
const REPLY_MS = 10_000;

/** Hands an appliance, whose own network the phone has joined, the home network and the way to its broker. */
export const provision = async (
  open: Udp['open'],
  network: Network,
  signal: AbortSignal,
): Promise<SoftApDeviceInfo> => {
  /** The one reply that is waited for; all others count for nothing. */
  let awaited: {name: CommandName; take: (datagram: unknown) => void} | undefined;
  let fail = (_error: ProvisioningError) => {};
  const failure = new Promise<never>((_, reject) => {
    fail = reject;
  });
  failure.catch(() => undefined); // it may come after the end

  const lose = (cause?: unknown) => fail(new ProvisioningError('lost', cause));
  const onLeave = () => lose();
  signal.addEventListener('abort', onLeave);

  const socket = open(LISTENER_PORT, {
    onMessage: (text, from) => {
      const datagram = parseJson(text);
      if (from === HOTSPOT_IP && reply(datagram)?.cmd_reply === awaited?.name) awaited?.take(datagram);
    },
    onError: lose,
  });

  const send = async (name: CommandName, fields?: Network) => {
    await Promise.race([delay(PAUSE_MS), failure]);
    const sent = socket.send(createCommand(name, fields), {address: HOTSPOT_IP, port: HOTSPOT_PORT});
    await Promise.race([sent.catch(lose), failure]);
  };

  const ask = async <Reply>(name: CommandName, shape: Shape<Reply>, fields?: Network) => {
    const answered = new Promise<unknown>(take => {
      awaited = {name, take};
    });
    await send(name, fields);
    const endWait = startPatience(lose, REPLY_MS);
    const answer = shape(await Promise.race([answered, failure]).finally(endWait));
    awaited = undefined;
    if (answer === undefined) throw new ProvisioningError('refused');
    return answer;
  };

  try {
    const device = await ask('getDeviceName', deviceNameReply);
    await ask('netConfig', netConfigReply, network);
    await send('exitNetConfig');
    return {
      deviceId: device.dev_sn,
      deviceModel: device.dev_model,
      mqttUserName: device.mqtt_user,
      mqttPassword: device.mqtt_password,
    };
  } finally {
    signal.removeEventListener('abort', onLeave);
    socket.close();
  }
};
