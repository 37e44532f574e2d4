/*
 * Drives the command channel through the UART of a fake appliance, under fake timers. Two
 * commands, ids 6 and 3, share an answer of one byte, and `send` reduces each outcome to that byte
 * or to 'failed'. Replies are either pushed by hand with `notify` or given from `obey` as a
 * reaction to a write, which lets a test choose the order of writes, replies and timeouts.
 */
import {createFakeCentral, createFakePeripheral} from '../fake-central';
import {AuthCommand, createDeviceCommands} from '../packets';
import {generatePairToken} from '../pair-token';
import {createUarts} from './uart';

const answerWith = {size: 1, fields: [{name: 'state', index: 0, size: 1, type: 'INTEGER'}]};
const {commands} = createDeviceCommands({
  deviceConfig: {
    configuration: {
      commands: [
        {commandId: 6, name: 'Read', request: {size: 0}, response: answerWith},
        {commandId: 3, name: 'Start', request: {size: 0}, response: answerWith},
      ],
    },
  },
});
const packetOf = (name: string) => {
  const command = commands?.[name];
  if (!command) throw new Error(`${name} is no command`);
  return command();
};

const setUp = async () => {
  const {central} = createFakeCentral();
  const uartOf = createUarts(central);
  const kettle = createFakePeripheral();
  const uart = uartOf(kettle.peripheral);
  await uart.checked;
  const send = (name: string) =>
    uart.sendCommand(packetOf(name)).then(
      ({state}) => state,
      () => 'failed',
    );
  return {kettle, uart, uartOf, send};
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('each of several sends gets its own reply, whatever arrives first', async () => {
  const {kettle, send} = await setUp();
  // These take package ids 0, 1 and 2 in order of sending. The full replies come back as 2, 1, 0,
  // yet the results must stand in the order of the sends.
  const replies = [send('Read'), send('Start'), send('Read')];
  await jest.advanceTimersByTimeAsync(10);
  kettle.notify(0x55, 9, 6, 99, 0xaa); // answers nobody
  // Two bytes are less than a header, so this settles nothing and Start goes on waiting.
  kettle.notify(0x55, 1);
  kettle.notify(0x55, 2, 6, 12, 0xaa);
  kettle.notify(0x55, 1, 3, 11, 0xaa);
  kettle.notify(0x55, 0, 6, 10, 0xaa);
  expect(await Promise.all(replies)).toEqual([10, 11, 12]);
});

test('a reply counts even when it comes before the write has been confirmed', async () => {
  const {kettle, send} = await setUp();
  // Notifies from within the write itself, so the request must already be registered when the
  // write begins.
  kettle.obey = () => kettle.notify(0x55, 0, 6, 7, 0xaa);
  expect(await send('Read')).toBe(7);
});

test('a reply cut short fails its own request, and no other', async () => {
  const {kettle, send} = await setUp();
  const replies = [send('Read'), send('Start')];
  // The header is whole, so the request is found, but its reply needs five bytes and reads as
  // null.
  kettle.notify(0x55, 0, 6);
  kettle.notify(0x55, 1, 3, 1, 0xaa);
  expect(await Promise.all(replies)).toEqual(['failed', 1]);
});

test('a send fails 3 seconds after its write, at once when the write fails or nobody listens any more', async () => {
  const {kettle, send} = await setUp();
  let result: unknown;
  send('Read').then(ended => {
    result = ended;
  });
  await jest.advanceTimersByTimeAsync(2999);
  expect(result).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1);
  expect(result).toBe('failed');

  kettle.obey = () => Promise.reject(new Error('No write'));
  expect(await send('Read')).toBe('failed');

  kettle.obey = () => undefined;
  const waiting = send('Read');
  // The clock isn't moved from here on: the waiting send must fail through the end of monitoring,
  // and the next one because there is no subscription.
  kettle.failMonitors();
  expect(await waiting).toBe('failed');
  expect(await send('Read')).toBe('failed');
});

test('packages are counted by one byte, together for all pages of the appliance', async () => {
  const {kettle, uartOf, send} = await setUp();
  kettle.obey = ([, packageId = 0, commandId = 0]) => kettle.notify(0x55, packageId, commandId, 1, 0xaa);
  // The 256 sends use up ids 0 to 255; the one after them gets (255 + 1) % 256, which is 0.
  for (let i = 0; i < 256; i++) await send('Read');
  await uartOf({...kettle.peripheral}).sendCommand(packetOf('Read'));
  expect(kettle.written.map(([, packageId]) => packageId)).toEqual([...Array(256).keys(), 0]);
});

test('pairing gives the appliance a new token; a refusal gives none', async () => {
  const {kettle, uart} = await setUp();
  kettle.obey = ([, packageId = 0]) => kettle.notify(0x55, packageId, 0xff, 0, 0xaa);
  expect(await uart.pair()).toBeNull();
  expect(uart.$state.getState()).toBe('present');

  kettle.obey = ([, packageId = 0]) => kettle.notify(0x55, packageId, 0xff, 1, 0xaa);
  const token = await uart.pair();
  // The refused attempt was written first, so the accepted token is in the second packet, behind
  // its three header bytes.
  expect(token).toEqual(kettle.written[1]?.slice(3, 11));
  expect(uart.$state.getState()).toBe('authorised');
});

test('a pair token is eight random bytes', () => {
  const tokens = Array.from({length: 50}, generatePairToken);
  expect(new Set(tokens.map(String)).size).toBe(50);
  expect(tokens.every(token => token.length === 8 && token.every(byte => byte >= 0 && byte <= 255))).toBe(
    true,
  );
});

test('no notification, however broken, throws', async () => {
  const {kettle, send, uart} = await setUp();
  for (let i = 0; i < 10_000; i++) {
    // This makes 100 sends, with ids 0 to 99, which is why the pairing command below is answered
    // under id 100.
    if (i % 100 === 0) send('Read');
    kettle.notify(...Array.from({length: i % 8}, () => Math.floor(Math.random() * 256)));
  }
  const auth = uart.sendCommand(AuthCommand({pairToken: [1]}));
  kettle.notify(0x55, 100, 0xff, 1, 0xaa);
  expect(await auth).toMatchObject({success: true});
});
