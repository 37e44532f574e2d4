import type {Command, Reply, useUartConnection} from '@/shared/ble';
import type {Link} from './link';

const READ_MS = 800;

/** Knows the commands of the model by name. */
export const createBluetoothLink = (
  deviceId: string,
  {state, sendCommand, reconnect, keep}: ReturnType<typeof useUartConnection>,
  commands: Record<string, Command> | null,
): Link => ({
  deviceId,
  carrier: 'bluetooth',
  state,
  can: command => state === 'ready' && commands?.[command] !== undefined,
  send: async (command, values) => {
    const packet = commands?.[command]?.(values);
    return packet ? sendCommand(packet).then(withoutFrame, () => null) : null; // unsent or unanswered alike
  },
  reconnect,
  keep: () => keep(),
  readEvery: READ_MS,
});

// Packages are counted: with their number, two equal readings would differ.
const withoutFrame = ({startByte, packageId, commandId, endByte, ...values}: Reply) => values;
