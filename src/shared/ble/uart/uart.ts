import {createEvent} from 'effector';
import {createAppStore} from '@/shared/lib/store';
import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {AuthCommand, type PairToken} from '../packets';
import {generatePairToken} from '../pair-token';
import {createService} from './channel';
import {
  NORDIC_UART_SERVICE_UUID,
  UART_RX_CHARACTERISTIC_UUID,
  UART_TX_CHARACTERISTIC_UUID,
} from './uart-service';

/** "present" until the appliance knows the phone; "gone" for good, as a new connection has a channel of its own. */
export type UartState = 'checking' | 'absent' | 'present' | 'authorised' | 'gone';

/** The command service of one connection. */
const createUart = (peripheral: Peripheral, central: BluetoothCentral) => {
  const changed = createEvent<UartState>();
  const $state = createAppStore<UartState>('checking').on(changed, (state, next) =>
    state === 'gone' ? state : next,
  );
  const service = createService(peripheral, central, () => changed('gone'));
  const endWatch = peripheral.onDisconnected(() => {
    service.stopMonitoring();
    changed('gone');
    endWatch();
  });

  const check = async () => {
    const isPresent = await hasUart(peripheral).catch(() => false); // a service that can't be asked for is none
    if (isPresent) service.startMonitoring();
    changed(isPresent ? 'present' : 'absent');
  };

  const auth = async (pairToken: PairToken) => {
    const {success} = await service.sendCommand(AuthCommand({pairToken}));
    if (success) changed('authorised');
    return success;
  };

  return {
    $state,
    checked: check(),
    sendCommand: service.sendCommand,
    /** Whether the appliance accepts the token that it was paired with. Rejects when it does not say. */
    auth,
    /** Gives the appliance a new token; null when it takes none. */
    pair: async () => {
      const token = generatePairToken();
      return (await auth(token).catch(() => false)) ? token : null;
    },
  };
};

export type Uart = ReturnType<typeof createUart>;

/** One for each connection, however many ask: else two could count their packages alike and take each other's replies. */
export const createUarts = (central: BluetoothCentral) => {
  const open = new Map<string, Uart>();
  return (peripheral: Peripheral) => {
    const found = open.get(peripheral.id);
    if (found && found.$state.getState() !== 'gone') return found;
    const uart = createUart(peripheral, central);
    open.set(peripheral.id, uart);
    return uart;
  };
};

async function hasUart(peripheral: Peripheral) {
  const services = await peripheral.services();
  if (!services.includes(NORDIC_UART_SERVICE_UUID)) return false;
  const characteristics = await peripheral.characteristics(NORDIC_UART_SERVICE_UUID);
  return [UART_RX_CHARACTERISTIC_UUID, UART_TX_CHARACTERISTIC_UUID].some(id => characteristics.includes(id));
}
