import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {createConductor} from './conductor';
import type {Reduce} from './outcome';

type Event = {type: 'cook'} | {type: 'cooking' | 'failed'};

const reduce: Reduce<string, Event, null> = (_state, event) => {
  switch (event.type) {
    case 'read':
      return {
        state: String(event.reading?.state),
        finished: event.reading?.state === 'idle' ? 'soup' : undefined,
      };
    case 'cook':
      return {
        state: 'asked',
        steps: [
          {send: 'SetFullProgram', values: {program: 3}, needs: 'success', pause: 100},
          {send: 'Start'},
        ],
        done: {type: 'cooking'},
        failed: {type: 'failed'},
      };
    default:
      return {state: event.type};
  }
};

/** A page of a cooker that answers each command as the test says. */
const openPage = (answers: Record<string, Partial<Reply> | null>) => {
  const calls: string[] = [];
  const link: Link = {
    carrier: 'bluetooth',
    state: 'ready',
    can: command => command in answers,
    send: async command => {
      calls.push(command);
      return answers[command] ?? null;
    },
    keep: () => {
      calls.push('keep');
      return () => void calls.push('let go');
    },
    reconnect: async () => undefined,
    readEvery: 800,
  };
  const drawn: string[] = [];
  const conductor = createConductor({
    initial: 'idle',
    reduce,
    around: () => ({
      link,
      model: null,
      draw: (state: string) => void drawn.push(state),
      report: programId => void calls.push(`report ${programId}`),
      readNow: () => undefined,
      dropReadings: () => undefined,
    }),
  });
  return {calls, drawn, tell: conductor.tell, close: conductor.open()};
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('commands go out one after the other, with the pause that the appliance needs', async () => {
  const {calls, drawn, tell} = openPage({SetFullProgram: {success: true}, Start: {}});
  tell({type: 'cook'});
  await jest.advanceTimersByTimeAsync(99);
  expect(calls).toEqual(['keep', 'SetFullProgram']);
  await jest.advanceTimersByTimeAsync(1);
  expect(calls).toEqual(['keep', 'SetFullProgram', 'Start', 'let go']);
  expect(drawn).toEqual(['asked', 'cooking']);
});

test('what was begun is finished although the page has closed, and changes nothing there', async () => {
  const {calls, drawn, tell, close} = openPage({SetFullProgram: {success: true}, Start: {}});
  tell({type: 'cook'});
  close();
  await jest.advanceTimersByTimeAsync(100);
  expect(calls).toEqual(['keep', 'SetFullProgram', 'Start', 'let go']);
  tell({type: 'read', reading: {state: 'idle'}});
  expect(drawn).toEqual(['asked']);
});

test.each([
  ['refused', {success: false}],
  ['not answered', null],
])('nothing follows a command that is %s', async (_what, answer) => {
  const {calls, drawn, tell} = openPage({SetFullProgram: answer, Start: {}});
  tell({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(calls).toEqual(['keep', 'SetFullProgram', 'let go']);
  expect(drawn).toEqual(['asked', 'failed']);
});

test('a model that lacks one of the commands gets none, and the page stays as it was', async () => {
  const {calls, drawn, tell} = openPage({SetFullProgram: {success: true}});
  tell({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  expect([calls, drawn]).toEqual([[], []]);
});

test('the end of a program is reported', () => {
  const {calls, tell} = openPage({});
  tell({type: 'read', reading: {state: 'idle'}});
  expect(calls).toEqual(['report soup']);
});
