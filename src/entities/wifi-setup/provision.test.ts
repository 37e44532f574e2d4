/*
 * Plays the appliance's part against `provision`, with a fake socket and fake timers. `setUp`
 * starts an attempt and hands out the means to answer, break the socket or leave; the tests then
 * compare the datagrams sent, their times and the outcome. Time moves only when a test moves it,
 * so each step has to be passed through in order.
 */
import type {UdpListener} from '@/shared/platform/udp';
import {provision} from './provision';

/**
 * Letters beyond ASCII, a quote and a leading space have to survive the way into the datagram.
 */
const network = {ssid: 'Дом', password: ' a"b ', server: 'broker.example', port: '8883'};

const kettle = {
  cmd_reply: 'getDeviceName',
  dev_type: 'wifi',
  dev_model: 'JP605V',
  dev_sn: 'SN1',
  mqtt_user: 'user',
  mqtt_password: 'secret',
};
const accepted = {cmd_reply: 'netConfig', result: 'success'};

/** An appliance that the test speaks for. */
const setUp = (send = async () => {}) => {
  const sent: {text: string; at: number}[] = [];
  // The clock is faked before each test, so the times come out exact.
  const begun = Date.now();
  let listener: UdpListener | undefined;
  const leaving = new AbortController();
  // A failure resolves to its reason, so that a test awaits either outcome in the same way.
  const result = provision(
    (_port, given) => {
      listener = given;
      return {
        send: async text => {
          // Noted before the sending, so a datagram that fails to go out counts too.
          sent.push({text, at: Date.now() - begun});
          await send();
        },
        close: () => {
          // What is said after the end reaches nobody.
          listener = undefined;
        },
      };
    },
    network,
    leaving.signal,
  ).catch(({reason}) => reason);
  return {
    sent,
    result,
    leaving,
    isOpen: () => listener !== undefined,
    breakSocket: () => listener?.onError(new Error('The port is taken')),
    say: async (datagram: object | string, from = '192.168.237.1') => {
      // Text goes out as it is, which lets a test send something that is no JSON.
      listener?.onMessage(typeof datagram === 'string' ? datagram : JSON.stringify(datagram), from);
      // As long as the pause before a datagram, so the next one, if any, has been sent on return.
      await jest.advanceTimersByTimeAsync(500);
    },
  };
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('an appliance hears three datagrams, each after a pause, and says who it is', async () => {
  const {sent, result, say, isOpen} = setUp();
  await pass(500);
  await say(kettle);
  await say(accepted);
  expect(await result).toEqual({
    deviceId: 'SN1',
    deviceModel: 'JP605V',
    mqttUserName: 'user',
    mqttPassword: 'secret',
  });
  // `getDeviceName` carries no other fields, since JSON leaves out undefined ones.
  expect(sent).toEqual([
    {at: 500, text: '{"cmd":"getDeviceName"}'},
    {
      at: 1000,
      text: String.raw`{"cmd":"netConfig","ssid":"\u0414\u043e\u043c","psw":" a\"b ","server":"broker.example","port":"8883"}`,
    },
    {at: 1500, text: '{"cmd":"exitNetConfig"}'},
  ]);
  expect(isOpen()).toBe(false);
});

test('what comes from elsewhere, out of step, twice or as no reply changes nothing', async () => {
  const {sent, result, say} = setUp();
  await pass(500);
  await say({...kettle, dev_sn: 'EVIL'}, '192.168.237.7');
  // The right address, but the reply to a command not yet sent.
  await say(accepted);
  await say('no JSON');
  await say({result: 'success'});
  expect(sent).toHaveLength(1);
  await say(kettle);
  // By now the reply to `netConfig` is awaited, so a second name can't replace the first.
  await say({...kettle, dev_sn: 'SN2'});
  expect(sent).toHaveLength(2);
  await say(accepted);
  expect(await result).toMatchObject({deviceId: 'SN1'});
  await say(accepted);
  expect(sent).toHaveLength(3);
});

test.each([
  ['leaves out who it is', [{...kettle, mqtt_password: ''}], 'refused'],
  ['does not take the network', [kettle, {...accepted, result: 'fail'}], 'refused'],
  ['falls silent', [kettle], 'lost'],
])('an appliance that %s fails the attempt, and hears nothing more', async (_what, datagrams, reason) => {
  const {sent, result, say, isOpen} = setUp();
  await pass(500);
  for (const datagram of datagrams) await say(datagram);
  // The whole wait for a reply, so that silence turns into "lost".
  await pass(10_000);
  expect(await result).toBe(reason);
  // Each reply answers one datagram; in silence one more has gone out unanswered. `exitNetConfig`
  // is never among them.
  expect(sent).toHaveLength(datagrams.length + (reason === 'lost' ? 1 : 0));
  expect(isOpen()).toBe(false);
});

test.each([
  ['a broken socket', ({breakSocket}: ReturnType<typeof setUp>) => breakSocket()],
  ['leaving', ({leaving}: ReturnType<typeof setUp>) => leaving.abort()],
])('%s ends the attempt at once', async (_what, end) => {
  const attempt = setUp();
  // Still within the first pause, so nothing has been sent yet.
  await pass(100);
  end(attempt);
  expect(await attempt.result).toBe('lost');
  // Passes the end of that pause, to show that it no longer sends anything.
  await pass(1000);
  expect(attempt.sent).toEqual([]);
  expect(attempt.isOpen()).toBe(false);
});

test('a datagram that can not be sent fails the attempt', async () => {
  const {result} = setUp(() => Promise.reject(new Error('No route')));
  // Only the pause passes: a failed sending ends the attempt without the wait for a reply.
  await pass(500);
  expect(await result).toBe('lost');
});
