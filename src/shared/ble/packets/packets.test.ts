import {base64ToBytes} from '../base64';
import {
  AuthCommand,
  type CommandConfig,
  CommonResponse,
  createDeviceCommands,
  type FieldConfig,
  type Value,
} from '.';

const field = (type: string, size: number, more: Partial<FieldConfig> = {}): FieldConfig => ({
  name: 'value',
  index: 0,
  size,
  type,
  ...more,
});

const commandsOf = (...commands: CommandConfig[]) =>
  createDeviceCommands({deviceConfig: {configuration: {commands}}}).commands ?? {};

const commandWith = (fields: FieldConfig[], size: number, more: Partial<CommandConfig> = {}) => {
  const payload = {size, fields};
  const {Test} = commandsOf({commandId: 5, name: 'Test', request: payload, response: payload, ...more});
  if (!Test) throw new Error('The command was left out');
  return Test;
};

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const payloadOf = (packet: Uint8Array) => hex(packet.slice(3, -1));
const replyWith = (payload: string) => Uint8Array.from(Buffer.from(`550005${payload}aa`, 'hex'));

test.each<[type: string, size: number, value: Value, payload: string]>([
  ['INTEGER', 3, 0x010203, '03020100'],
  ['BOOLEAN', 2, true, '01000000'],
  ['FLOAT', 2, 0, '00f00000'],
  ['FLOAT', 2, 0.05, '00f00000'],
  ['FLOAT', 2, 36.6, '6ef10000'],
  ['FLOAT', 2, 200, 'd0f70000'],
  ['FLOAT', 2, 200.5, 'c8000000'],
  ['FLOAT', 2, 250, 'fa000000'],
  ['FLOAT', 2, -1, 'f6ef0000'],
  ['STRING', 4, 'AB', '41420000'],
  ['STRING', 4, 'ABCDEF', '41424344'],
])('%s of %i bytes: %p is written as %s', (type, size, value, payload) => {
  const command = commandWith([field(type, size)], 4);
  expect(payloadOf(base64ToBytes(command({value}).createPackage(0)))).toBe(payload);
});

test.each<[type: string, size: number, payload: string, value: Value]>([
  ['INTEGER', 3, '03020100', 0x010203],
  ['BOOLEAN', 2, '00010000', true],
  ['BOOLEAN', 1, '00010000', false],
  ['FLOAT', 2, '00f00000', 0],
  ['FLOAT', 2, '6ef10000', 36.6],
  ['FLOAT', 2, 'd0f70000', 200],
  ['FLOAT', 2, 'd1f70000', 63441],
  ['FLOAT', 2, 'f6ef0000', 61430],
  ['FLOAT', 1, 'f0f00000', 0xf0],
  ['STRING', 4, '41c20000', 'AB\0\0'],
])('%s of %i bytes: %s is read as %p', (type, size, payload, value) => {
  const reply = commandWith([field(type, size)], 4)().responseScheme.read(replyWith(payload));
  expect(reply).toEqual({startByte: 0x55, packageId: 0, commandId: 5, value, endByte: 0xaa});
});

test.each([
  ['INTEGER', 1, 256],
  ['INTEGER', 1, -1],
  ['FLOAT', 2, 65536],
  ['FLOAT', 2, -6145],
  ['INTEGER', 8, 1],
])('a value that does not fit is never sent: %s of %i bytes, %p', (type, size, value) => {
  expect(() => commandWith([field(type, size)], 4)({value}).createPackage(0)).toThrow(RangeError);
});

test('repeated names are numbered, and parts go by the name of their whole', () => {
  const byte = (name: string, index: number) => field('INTEGER', 1, {name, index});
  const colour = {...byte('color', 3), fields: [byte('red', 0), byte('green', 1)]};
  const command = commandWith([byte('id', 0), byte('id', 1), byte('state', 2), colour], 5);

  const {createPackage, responseScheme} = command({
    id: 1,
    id1: 2,
    state: null,
    'color.red': 4,
    'color.green': 5,
  });

  expect(hex(base64ToBytes(createPackage(7)))).toBe('550705' + '0102000405' + 'aa');
  expect(responseScheme.read(replyWith('0102030405'))).toMatchObject({
    id: 1,
    id1: 2,
    state: 3,
    'color.red': 4,
    'color.green': 5,
  });
});

test('bit fields share a byte without wiping each other out', () => {
  const bits = (name: string, index: number, size: number) => field('BIT', size, {name, index});
  const flags = field('INTEGER', 1, {index: 1, fields: [bits('low', 0, 2), bits('high', 6, 2)]});
  const command = commandWith([flags], 2);

  expect(payloadOf(base64ToBytes(command({'value.low': 1, 'value.high': 3}).createPackage(0)))).toBe('00c1');
  expect(command().responseScheme.read(replyWith('00c1'))).toMatchObject({'value.low': 1, 'value.high': 3});
});

test('a model offers the commands that have an id, the later of two with one name', () => {
  const empty = {size: 0};
  const stop = {name: 'Stop', request: empty, response: empty};
  const commands = commandsOf({...stop, commandId: 1}, {...stop, commandId: 2}, {...stop, name: 'Start'});

  expect(Object.keys(commands)).toEqual(['Stop']);
  expect(commands.Stop?.().createPackage(9)).toBe(Buffer.from([0x55, 9, 2, 0xaa]).toString('base64'));
  expect(createDeviceCommands({deviceConfig: {}})).toEqual({commands: null});
});

test('pairing shows the token, and the appliance says yes or no', () => {
  const {createPackage, responseScheme} = AuthCommand({pairToken: [1, 2, 3, 4, 5, 6, 7, 8]});
  expect(hex(base64ToBytes(createPackage(7)))).toBe('5507ff0102030405060708aa');
  expect(responseScheme.read(Uint8Array.of(0x55, 7, 0xff, 1, 0xaa))).toMatchObject({success: true});
});

test('no packet, however broken, throws in its reader; a short one reads as none', () => {
  const everyType = ['INTEGER', 'BOOLEAN', 'FLOAT', 'STRING', 'BIT'].map((type, index) =>
    field(type, 2, {name: type, index}),
  );
  const {responseScheme} = commandWith(everyType, 8)();
  for (let i = 0; i < 10_000; i++) {
    const bytes = Uint8Array.from({length: i % 20}, () => Math.floor(Math.random() * 256));
    expect(responseScheme.read(bytes) === null).toBe(bytes.length < 12);
    expect(CommonResponse.read(bytes) === null).toBe(bytes.length < 5);
  }
});
