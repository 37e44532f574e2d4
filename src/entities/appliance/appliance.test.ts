import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {createConductor} from './conductor';
import {become, type Reduce} from './outcome';
import {lineTo, runSteps} from './steps';

type Cooker = {status: string; program?: number};

const reduce: Reduce<Cooker, {type: 'cook' | 'stop'}, null> = (cooker, event) => {
  switch (event.type) {
    case 'read': {
      const program = Number(event.reading?.program);
      return {state: {status: 'read', program}, finished: program === 0 ? 'soup' : undefined};
    }
    case 'cook':
      return {
        state: {...cooker, status: 'asked'},
        steps: [
          {send: 'SetFullProgram', values: {program: 3}, needs: 'success', pause: 100},
          {send: 'Start'},
        ],
        done: become('cooking'),
        failed: become('failed'),
      };
    case 'stop':
      return {state: cooker, steps: [{send: 'Stop', values: {program: Number(cooker.program)}}]};
    default:
      return {state: cooker};
  }
};

let cookers = 0;

type Answer = Partial<Reply> | null;

/** A cooker that answers each command as the test says, and the pages that are opened for it. */
const createCooker = (answers: Record<string, Answer | Promise<Answer>>) => {
  const calls: string[] = [];
  const link: Link = {
    deviceId: `cooker ${++cookers}`,
    carrier: 'bluetooth',
    state: 'ready',
    can: command => command in answers,
    send: async (command, values) => {
      calls.push(values ? `${command} ${values.program}` : command);
      return answers[command] ?? null;
    },
    keep: () => {
      calls.push('keep');
      return () => void calls.push('let go');
    },
    reconnect: async () => undefined,
    readEvery: 800,
  };
  const openPage = () => {
    const drawn: string[] = [];
    const conductor = createConductor({
      line: lineTo(link),
      initial: {status: 'new'},
      reduce,
      around: () => ({
        link,
        model: null,
        draw: ({status}: Cooker) => void drawn.push(status),
        report: programId => void calls.push(`report ${programId}`),
        read: () => link.send('GetFullProgram'),
        readNow: () => undefined,
        dropReadings: () => undefined,
      }),
    });
    return {drawn, ...conductor};
  };
  /** Without the hold on the connection. */
  const sent = () => calls.filter(call => !['keep', 'let go'].includes(call));
  return {link, calls, sent, openPage, ...openPage()};
};

const willing = {GetFullProgram: {program: 3}, SetFullProgram: {success: true}, Start: {}, Stop: {}};
const cooked = ['SetFullProgram 3', 'Start'];

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('commands go out one after the other, with the pause that the appliance needs', async () => {
  const {calls, drawn, ask} = createCooker(willing);
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(99);
  expect(calls).toEqual(['keep', 'SetFullProgram 3']);
  await jest.advanceTimersByTimeAsync(1);
  expect(calls).toEqual(['keep', ...cooked, 'let go']);
  expect(drawn).toEqual(['asked', 'cooking']);
});

test.each([
  ['refused', {success: false}],
  ['not answered', null],
])('nothing follows a command that is %s', async (_what, answer) => {
  const {sent, drawn, ask} = createCooker({...willing, SetFullProgram: answer});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual(['SetFullProgram 3']);
  expect(drawn).toEqual(['asked', 'failed']);
});

test('a model that lacks one of the commands gets none, and the page stays as it was', async () => {
  const {calls, drawn, ask} = createCooker({SetFullProgram: {success: true}});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  expect([calls, drawn]).toEqual([[], []]);
});

test('whoever stops before the start has gone out has it stopped', async () => {
  const {sent, ask} = createCooker(willing);
  ask({type: 'cook'});
  ask({type: 'stop'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual([...cooked, 'Stop NaN']);
});

describe('an order that hangs', () => {
  const late = (answer: Answer) => new Promise<Answer>(resolve => setTimeout(resolve, 29_000, answer));

  test('holds a stop up for 3 s at most, and sends nothing after it', async () => {
    const {sent, drawn, ask} = createCooker({...willing, SetFullProgram: late({success: true})});
    ask({type: 'cook'});
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(2999);
    expect(sent()).toEqual(['SetFullProgram 3']);
    await jest.advanceTimersByTimeAsync(1);
    expect(sent()).toEqual(['SetFullProgram 3', 'Stop NaN']);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sent()).toHaveLength(2);
    expect(drawn).toEqual(['asked', 'failed']);
  });

  test('is sent to its end while nobody else wants anything', async () => {
    const {sent, drawn, ask} = createCooker({...willing, SetFullProgram: late({success: true})});
    ask({type: 'cook'});
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sent()).toEqual(cooked);
    expect(drawn).toEqual(['asked', 'cooking']);
  });

  test('does not stand in the way of a page that has to read first, nor does that reading', async () => {
    const {sent, ask, openPage} = createCooker({...willing, GetFullProgram: late({program: 3})});
    openPage().ask({type: 'stop'});
    ask({type: 'cook'});
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(3200);
    expect(sent()).toEqual(['Stop NaN', 'GetFullProgram', ...cooked, 'Stop NaN']);
  });
});

test('what another page has begun is done first, and read before anything else is decided', async () => {
  const {sent, ask, openPage} = createCooker(willing);
  openPage().ask({type: 'cook'});
  ask({type: 'stop'});
  ask({type: 'stop'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual([...cooked, 'GetFullProgram', 'Stop 3', 'Stop 3']);
});

test('an order that depends on what the appliance says asks for it when its turn has come', async () => {
  const {link, sent, ask} = createCooker(willing);
  ask({type: 'cook'});
  runSteps(link, async link => {
    const {program} = (await link.send('GetFullProgram')) ?? {};
    return program === undefined ? null : [{send: 'Stop', values: {program}}];
  });
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual([...cooked, 'GetFullProgram', 'Stop 3']);
});

test('a page that comes back reads at once, but only what another page may have changed', async () => {
  const {sent, drawn, ask, refresh, openPage} = createCooker(willing);
  ask({type: 'stop'});
  refresh();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual(['Stop NaN']);
  openPage().ask({type: 'stop'});
  refresh();
  refresh();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent().slice(2)).toEqual(['GetFullProgram']);
  expect(drawn.at(-1)).toBe('read');
});

test('the end of a program is reported', () => {
  const {calls, tell} = createCooker({});
  tell({type: 'read', reading: {program: 0}});
  expect(calls).toEqual(['report soup']);
});
