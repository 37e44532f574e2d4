import type {Peripheral} from '@/shared/platform/bluetooth';
import type {CommandPacket} from '../packets';
import type {ReadPairToken} from '../pair-token';
import type {Uart} from '../uart';
import type {ApplianceConnection, Greeting} from './appliance-connection';

type UartOf = (peripheral: Peripheral) => Uart;

/** The connection to an appliance that takes framed commands from a phone that it was paired with. */
export const createUartConnection = (connection: ApplianceConnection, uartOf: UartOf) => ({
  ...connection,
  keep: (readToken?: ReadPairToken) => connection.keep(readToken && showToken(uartOf, readToken)),
  /** Rejects when the appliance can't be told, or does not answer in time. */
  sendCommand: async <Reply>(command: CommandPacket<Reply>) => {
    const peripheral = connection.peripheral();
    if (!peripheral) throw new Error('The appliance is not connected');
    return uartOf(peripheral).sendCommand(command);
  },
});

const showToken =
  (uartOf: UartOf, readToken: ReadPairToken): Greeting =>
  async (peripheral, lose) => {
    const uart = uartOf(peripheral);
    uart.$state.updates.watch(state => state === 'gone' && lose());
    await uart.checked;
    if (uart.$state.getState() === 'absent') return 'unsupported';
    if (uart.$state.getState() === 'authorised') return 'ready';
    try {
      return (await uart.auth(await readToken())) ? 'ready' : 'refused';
    } catch {
      return 'lost'; // only a "no" of the appliance's own is a refusal
    }
  };
