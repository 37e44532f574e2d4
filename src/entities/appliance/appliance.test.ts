/*
 * Sends orders for a fake cooker through the conductor, the line and the steps, and checks which
 * commands reach the link, in what order and when, and what the pages draw. `reduce` turns an
 * event into a state and the steps to send; the link answers those from a table and writes them
 * into `calls`. Pages opened for the same cooker share that link, so their orders meet there. The
 * clock is faked, and the tests move it by hand between the presses.
 */
import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {idsChanged} from '@/shared/lib/appliance-ids';
import {createFakeForeground} from '@/shared/lib/fake-foreground';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {createConductor} from './conductor';
import {lineTo} from './line';
import {become, type Reduce} from './outcome';
import {runSteps} from './steps';

/**
 * `program` is missing until a reading has brought it.
 */
type Cooker = {status: string; program?: number};

type CookerEvent =
  | {type: 'cook' | 'soak' | 'season' | 'mute' | 'choose' | 'stop'}
  | {type: 'serve'; dish: 'soup' | 'rice'}
  | {type: 'set'; program: number};

const reduce: Reduce<Cooker, CookerEvent, null> = (cooker, event) => {
  switch (event.type) {
    case 'read': {
      // A reading without a program gives NaN, for which the comparisons below are all false:
      // nothing is finished and nothing is sent.
      const program = Number(event.reading?.program);
      // 0 counts as the end of a program. From 8 on the reading itself sets off a command, and at
      // 8 `isUnasked: false` marks that as something a person waits for, so that its failure is
      // told.
      const finished = program === 0 ? 'soup' : undefined;
      return {
        state: {status: 'read', program},
        finished,
        steps: program >= 8 ? [{send: 'Cool'}] : undefined,
        ...(program === 8 && {isUnasked: false}),
      };
    }
    // "asked" is drawn at once, "cooking" or "failed" at the end. `Start` depends on a success in
    // the first answer and follows it after 100 ms.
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
    case 'soak':
      return {
        state: cooker,
        steps: [{send: 'Start'}],
        // What follows is decided when the start has been answered, so program 2 comes as a late
        // addition that a newer choice can still prevent.
        done: cooker => reduce(cooker, {type: 'set', program: 2}, null),
      };
    // The command carries the program from the page's state, so it tells whether the page had read
    // before it decided: `Season 3` if so, `Season NaN` if not.
    case 'season':
      return {state: cooker, steps: [{send: 'Season', values: {program: Number(cooker.program)}}]};
    case 'mute':
      return {state: cooker, steps: [{send: 'SetisSound'}]};
    // Sends nothing; each press adds a "!" to the status, so the presses can be counted.
    case 'choose':
      return {state: {...cooker, status: `${cooker.status}!`}, steps: []};
    // Both dishes send the same command and differ in the state alone.
    case 'serve':
      return {state: {...cooker, status: event.dish}, steps: [{send: 'SetisSound'}]};
    case 'set':
      return {state: cooker, steps: [{send: 'SetFullProgram', values: {program: event.program}}]};
    case 'stop':
      return {state: cooker, steps: [{send: 'Stop'}], done: become('stopped'), failed: become('failed')};
    default:
      return {state: cooker};
  }
};

type Cook = {ask(event: {type: 'mute'}): void};

/**
 * Gives each cooker an id of its own, so that what is remembered for one appliance does not reach
 * the next test.
 */
let cookers = 0;

type Answer = Partial<Reply> | null;

/** A cooker that answers each command as the test says, and the pages that are opened for it. */
const createCooker = (answers: Record<string, Answer | (() => Promise<Answer>)>) => {
  // One log for the commands, the hold on the connection and the reports, so that their order can
  // be compared.
  const calls: string[] = [];
  const link: Link = {
    deviceId: `cooker ${++cookers}`,
    carrier: 'bluetooth',
    state: 'ready',
    // A command that stands in the table with `null` is supported but gets no answer; one that is
    // absent is not supported.
    can: command => command in answers,
    send: async (command, values) => {
      // Written down before the answer comes, so commands that hang are seen too.
      calls.push(values ? `${command} ${values.program}` : command);
      const answer = answers[command] ?? null;
      // A function is called anew for each send, so an answer can be late or differ from one time
      // to the next.
      return typeof answer === 'function' ? answer() : answer;
    },
    keep: () => {
      calls.push('keep');
      return () => void calls.push('let go');
    },
    reconnect: async () => undefined,
    readEvery: 800,
  };
  // A page has its own conductor and its own list of what it drew, while the commands of all pages
  // go into the shared `calls`.
  const openPage = () => {
    const drawn: string[] = [];
    const conductor = createConductor({
      line: lineTo(link),
      initial: {status: 'new'},
      reduce,
      around: () => ({
        link,
        traits: null,
        draw: ({status}: Cooker) => void drawn.push(status),
        report: programId => void calls.push(`report ${programId}`),
        // Readings go through the same link and show up in `calls` as `GetFullProgram`.
        read: () => link.send('GetFullProgram'),
        readNow: async () => undefined,
        dropReadings: () => undefined,
      }),
    });
    return {drawn, ...conductor};
  };
  /** Without the hold on the connection. */
  const sent = () => calls.filter(call => !['keep', 'let go'].includes(call));
  // The page spread in here is the cooker's first; `openPage` makes further ones for the same
  // link.
  return {link, calls, sent, openPage, ...openPage()};
};

/** Each time it is asked, it takes so long. */
const late = (ms: number, answer: Answer) => () =>
  new Promise<Answer>(resolve => setTimeout(resolve, ms, answer));

/**
 * Answers everything at once. An empty object is answer enough for steps that do not need a
 * success.
 */
const willing = {
  GetFullProgram: {program: 3},
  SetFullProgram: {success: true},
  ...{Start: {}, Stop: {}, Season: {}, SetisSound: {}},
};
const cooked = ['SetFullProgram 3', 'Start'];

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('commands go out one after the other, with the pause that the appliance needs', async () => {
  const {calls, drawn, ask} = createCooker(willing);
  ask({type: 'cook'});
  // 99 ms and then 1 more check the pause of 100 from both sides. The connection is held from
  // before the first command until after the last.
  await jest.advanceTimersByTimeAsync(99);
  expect(calls).toEqual(['keep', 'SetFullProgram 3']);
  await jest.advanceTimersByTimeAsync(1);
  expect(calls).toEqual(['keep', ...cooked, 'let go']);
  expect(drawn).toEqual(['asked', 'cooking']);
});

// A refusal and silence end alike: `Start` is not sent and the page draws "failed".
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

// The steps are checked before the first goes out: as `Start` is lacking, even the supported
// `SetFullProgram` is not sent, and "asked" is not drawn.
test('a model that lacks one of the commands gets none, and the page stays as it was', async () => {
  const {calls, drawn, ask} = createCooker({SetFullProgram: {success: true}});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  expect([calls, drawn]).toEqual([[], []]);
});

// At 50 ms the order is in its pause before `Start`. The stop ends it there, so "failed" is drawn
// before "stopped".
test('whoever stops before the start has gone out has nothing started', async () => {
  const {sent, drawn, ask} = createCooker(willing);
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(50);
  ask({type: 'stop'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual(['SetFullProgram 3', 'Stop']);
  expect(drawn).toEqual(['asked', 'failed', 'stopped']);
});

// The setting goes out between the two steps of the start, and that order still ends in "cooking".
test('a switch that is flipped meanwhile does not keep the appliance from starting', async () => {
  const {sent, drawn, ask} = createCooker({...willing, SetFullProgram: late(5000, {success: true})});
  ask({type: 'cook'});
  ask({type: 'mute'});
  await jest.advanceTimersByTimeAsync(6000);
  expect(sent()).toEqual(['SetFullProgram 3', 'SetisSound', 'Start']);
  expect(drawn.at(-1)).toBe('cooking');
});

// `Start` leaves at 100 ms and is answered at 2100. The press at 1000 joins the order under way,
// so both promises are open at 2000 and fulfilled at 3000.
test('a second press on what is under way sends nothing, and ends with the first', async () => {
  const {sent, ask} = createCooker({...willing, Start: late(2000, {})});
  const ended = jest.fn();
  ask({type: 'cook'}).then(ended);
  ask({type: 'mute'});
  await jest.advanceTimersByTimeAsync(1000);
  ask({type: 'cook'}).then(ended);
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended.mock.calls).toEqual([[true], [true]]);
  expect(sent()).toEqual([...cooked, 'SetisSound']);
  // After a stop the same press is a new order, and both of its commands are sent again.
  ask({type: 'stop'});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(3000);
  expect(sent().slice(3)).toEqual(['Stop', ...cooked]);
});

// The order in between keeps the second press from counting as a repetition, though the first is
// answered only after 2 s.
test.each([
  ['another was changed', 'season', ['Season NaN']],
  ['a program was chosen', 'cook', cooked],
] as const)(
  'a setting is sent again if %s since, also while the first is not answered',
  async (_what, type, between) => {
    const {sent, ask} = createCooker({...willing, SetisSound: late(2000, {})});
    ask({type: 'mute'});
    ask({type});
    ask({type: 'mute'});
    await jest.advanceTimersByTimeAsync(5000);
    expect(sent()).toEqual(['SetisSound', ...between, 'SetisSound']);
  },
);

// Orders without steps have nothing under way that a second press could join, so three presses
// give three marks.
test('what stays on the phone until the start is chosen as often as it is pressed', async () => {
  const {drawn, ask} = createCooker(willing);
  for (let presses = 0; presses < 3; presses += 1) ask({type: 'choose'});
  expect(drawn.at(-1)).toBe('new!!!');
});

// Comparing only the commands would take "rice" for a repetition of "soup" and lose it.
test('of two choices that send the same, the second counts too', () => {
  const {drawn, ask} = createCooker(willing);
  for (const dish of ['soup', 'rice'] as const) ask({type: 'serve', dish});
  expect(drawn.at(-1)).toBe('rice');
});

describe('a phone that goes into the pocket stops its timers, for hours', () => {
  const HOURS = 3 * 60 * 60_000;
  /** No timer runs meanwhile, though the time passes. */
  const sleep = () => jest.setSystemTime(Date.now() + HOURS);

  // The first row falls asleep in the 100 ms pause between the steps, the second while the start
  // waits behind the other page's order of 50 ms.
  test.each([
    ['in the middle of its steps', () => undefined, ['SetFullProgram 3']],
    [
      'behind the order of another page',
      (page: Cook) => page.ask({type: 'mute'}),
      ['SetisSound', 'GetFullProgram'],
    ],
  ])(
    'a start that waits %s is not sent when it wakes up, and the person is told',
    async (_what, before, out) => {
      // The messages outlive a test, so earlier ones have to go before they are counted.
      cancelSnack();
      const {link, sent, ask, openPage} = createCooker({...willing, SetisSound: late(50, {})});
      // A lost order brings no message of the page's own through the cloud, as a test below shows.
      // The one counted here is therefore about the start that was held back.
      link.carrier = 'cloud';
      before(openPage());
      const answer = ask({type: 'cook'});
      // Advancing by 0 lets the waiting promises run on, so the first command is out before the
      // sleep.
      await jest.advanceTimersByTimeAsync(0);
      sleep();
      await jest.advanceTimersByTimeAsync(1000);
      expect(sent()).toEqual(out);
      expect(await answer).toBe(false);
      expect($notifications.getState()).toHaveLength(1);
    },
  );

  // At 500 ms the stop still waits behind a setting that takes 29 s. Leaving the foreground sends
  // it without any more time passing, so it does not depend on timers that are about to stand
  // still.
  test('a stop that waits for a silent appliance leaves as soon as the phone is put away', async () => {
    const putAway = createFakeForeground();
    const {sent, ask} = createCooker({...willing, SetisSound: late(29_000, {})});
    ask({type: 'mute'});
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(500);
    expect(sent()).toEqual(['SetisSound']);
    putAway(false);
    await jest.advanceTimersByTimeAsync(0);
    putAway(true);
    expect(sent()).toEqual(['SetisSound', 'Stop']);
  });

  // Unlike a start, a stop that has been delayed for hours still goes out on waking.
  test('a stop is sent all the same', async () => {
    const {sent, ask} = createCooker({...willing, SetisSound: late(50, {})});
    ask({type: 'mute'});
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(0);
    sleep();
    await jest.advanceTimersByTimeAsync(1000);
    expect(sent()).toEqual(['SetisSound', 'Stop']);
  });
});

// The presses fall at 0, 299 and 300 ms. The second is taken for a double tap, the third is heard,
// so two commands go out.
test('a double tap on what is refused at once sends it once; whoever tries again is heard', async () => {
  const {sent, ask} = createCooker({...willing, SetFullProgram: {success: false}});
  for (const pause of [299, 1, 0]) {
    ask({type: 'cook'});
    await jest.advanceTimersByTimeAsync(pause);
  }
  expect(sent()).toEqual(['SetFullProgram 3', 'SetFullProgram 3']);
});

describe('when answers hang', () => {
  // The first setting is given up 3 s after it was sent, which is 1 s after the stop was pressed.
  // `Season` goes out just before the stop; the start that was pressed before the stop is dropped,
  // and a minute later nothing has followed.
  test('a stop leaves within 3 s, however many orders wait before it', async () => {
    const {sent, ask} = createCooker({...willing, SetisSound: late(29_000, {}), Season: late(29_000, {})});
    for (const type of ['mute', 'season'] as const) ask({type});
    await jest.advanceTimersByTimeAsync(2000);
    ask({type: 'cook'});
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(999);
    expect(sent()).toEqual(['SetisSound']);
    await jest.advanceTimersByTimeAsync(10);
    expect(sent()).toEqual(['SetisSound', 'Season NaN', 'Stop']);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sent()).toHaveLength(3);
  });

  // The limit counts from the press on the stop, not anew for each order before it. The first
  // answer comes at 2900 and the second would come at 5800, yet the stop leaves at 3000.
  test('a stop leaves within 3 s also when each answer comes just in time', async () => {
    const {sent, ask} = createCooker({...willing, SetisSound: late(2900, {}), Season: late(2900, {})});
    for (const type of ['mute', 'season', 'stop'] as const) ask({type});
    await jest.advanceTimersByTimeAsync(2999);
    expect(sent()).not.toContain('Stop');
    await jest.advanceTimersByTimeAsync(1);
    expect(sent()).toContain('Stop');
  });

  // `Start` leaves at 100 ms and is answered at 5100, when the stop has already gone. Which of
  // them arrived first can not be told, so a second stop follows.
  test('a start that may have arrived after the stop is stopped again', async () => {
    const {sent, ask} = createCooker({...willing, Start: late(5000, {})});
    ask({type: 'cook'});
    await jest.advanceTimersByTimeAsync(1000);
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(3500);
    expect(sent()).toEqual([...cooked, 'Stop']);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(sent()).toEqual([...cooked, 'Stop', 'Stop']);
  });

  // The stop overtakes the second `SetisSound`, which is sent after it and not lost. The `Season`
  // that was pressed after the stop keeps its place at the end.
  test('what was set after a stop that left early goes out last', async () => {
    const {sent, ask} = createCooker({...willing, SetisSound: late(2900, {}), Season: late(2900, {})});
    for (const type of ['mute', 'season', 'mute', 'stop', 'season'] as const) ask({type});
    await jest.advanceTimersByTimeAsync(20_000);
    expect(sent()).toEqual(['SetisSound', 'Season NaN', 'Stop', 'SetisSound', 'Season NaN']);
  });

  // Once an answer has hung for 3 s, the next order gets no such wait: by 3010 ms both `Season`
  // and the second `SetisSound` have gone out.
  test('nobody waits for a setting again until an answer has come', async () => {
    const {sent, ask} = createCooker({...willing, SetisSound: late(29_000, {}), Season: late(29_000, {})});
    for (const type of ['mute', 'season', 'mute'] as const) ask({type});
    await jest.advanceTimersByTimeAsync(3010);
    expect(sent()).toEqual(['SetisSound', 'Season NaN', 'SetisSound']);
  });

  // The second stop leaves at 3000 although the first is not answered. The start then waits 3 s
  // for it: nothing more has gone out at 5900, and both of its commands have by 6200.
  test('a stop can be sent once more; a start that follows waits for it, or it could arrive first', async () => {
    const {sent, ask} = createCooker({...willing, Stop: late(29_000, {})});
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(3000);
    ask({type: 'stop'});
    ask({type: 'cook'});
    await jest.advanceTimersByTimeAsync(2900);
    expect(sent()).toEqual(['Stop', 'Stop']);
    await jest.advanceTimersByTimeAsync(300);
    expect(sent()).toEqual(['Stop', 'Stop', ...cooked]);
  });

  // The reading at 1000 ms is taken while `Start` is out until 5100, so it may show the cooker as
  // it was before. That is why the second `GetFullProgram` comes before the setting.
  test('a page that was read while another’s start hung reads again before its next order', async () => {
    const {sent, ask, openPage} = createCooker({...willing, Start: late(5000, {})});
    openPage().ask({type: 'cook'});
    await jest.advanceTimersByTimeAsync(1000);
    ask({type: 'season'});
    await jest.advanceTimersByTimeAsync(5000);
    ask({type: 'mute'});
    await jest.advanceTimersByTimeAsync(1000);
    expect(sent()).toEqual([...cooked, 'GetFullProgram', 'Season 3', 'GetFullProgram', 'SetisSound']);
  });

  // Nothing waits behind this order, so the 3 s limit does not cut it: the answer after 29 s still
  // counts and `Start` follows.
  test('an order is sent to its end while nobody else wants anything', async () => {
    const {sent, drawn, ask} = createCooker({...willing, SetFullProgram: late(29_000, {success: true})});
    ask({type: 'cook'});
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sent()).toEqual(cooked);
    expect(drawn).toEqual(['asked', 'cooking']);
  });

  // The start and the setting both wait for the reading when the stop comes at 1000 ms. The start
  // is dropped, while the setting goes out after the stop and with the program that was read.
  test('whoever stops while a reading holds up what was asked before has nothing started, but the changed setting sent', async () => {
    const {sent, ask, openPage} = createCooker({...willing, GetFullProgram: late(2000, {program: 3})});
    openPage().ask({type: 'mute'});
    ask({type: 'cook'});
    ask({type: 'season'});
    await jest.advanceTimersByTimeAsync(1000);
    ask({type: 'stop'});
    await jest.advanceTimersByTimeAsync(5000);
    expect(sent()).toEqual(['SetisSound', 'GetFullProgram', 'GetFullProgram', 'Stop', 'Season 3']);
  });
});

// One reading serves both orders of this page: `SetisSound` follows `Season 3` without another
// `GetFullProgram`.
test('what another page has begun is done first, and read before anything else is decided', async () => {
  const {sent, ask, openPage} = createCooker(willing);
  openPage().ask({type: 'cook'});
  ask({type: 'season'});
  ask({type: 'mute'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual([...cooked, 'GetFullProgram', 'Season 3', 'SetisSound']);
});

// Program 9 asks for `Cool`, which this cooker lacks. An order of a person would then leave the
// page as it was, but the reading is drawn.
test('a reading counts although what should follow it can not be sent', () => {
  const {drawn, hear} = createCooker({});
  hear({type: 'read', reading: {program: 9}});
  expect(drawn).toEqual(['read']);
});

// `null` stands for a command without an answer. The promise gives false for the three carriers
// alike; only the message differs.
test.each([
  ['bluetooth', 1],
  ['gateway', 1],
  ['cloud', 0],
] as const)('an order that is lost through the %s: %i messages of the page’s own', async (carrier, count) => {
  cancelSnack();
  const {link, ask} = createCooker({...willing, Stop: null});
  link.carrier = carrier;
  expect(await ask({type: 'stop'})).toBe(false);
  expect($notifications.getState()).toHaveLength(count);
});

// The two programs set off the same command; at 8 the reducer adds `isUnasked: false`, at 9 it
// does not.
test.each([
  ['what a person still waits for', 8, 1],
  ['nothing that a person has asked for', 9, 0],
])('if it fails, %s is told of, though a reading has set it off', async (_what, program, told) => {
  cancelSnack();
  createCooker({Cool: null}).hear({type: 'read', reading: {program}});
  await jest.advanceTimersByTimeAsync(1000);
  expect($notifications.getState()).toHaveLength(told);
});

test('of programs that are chosen in a row on a slow line, those whose turn has not come make room for the last', async () => {
  const {link, sent} = createCooker({...willing, SetFullProgram: late(2000, {success: true})});
  /** What is at work has to end first. */
  const choose = (program: number) =>
    runSteps(link, [{send: 'Stop'}, {send: 'SetFullProgram', values: {program}}]);
  const first = choose(1);
  // Lets the first choice get as far as its `SetFullProgram`, so it can no longer be overtaken.
  await jest.advanceTimersByTimeAsync(0);
  const endings = Promise.all([first, choose(2), choose(3)]);
  runSteps(link, [{send: 'SetisSound'}]);
  choose(4);
  await jest.advanceTimersByTimeAsync(6000);
  expect(sent().filter(command => command !== 'Stop')).toEqual([
    ...['SetFullProgram 1', 'SetFullProgram 3', 'SetisSound', 'SetFullProgram 4'],
  ]);
  // 3 stands right behind 2 and replaces it. Between 3 and 4 stands `SetisSound`, so 3 is still
  // sent.
  expect(await endings).toEqual(['done', 'overtaken', 'done']);
});

test('an order that depends on what the appliance says asks for it when its turn has come', async () => {
  const {link, sent, ask} = createCooker(willing);
  ask({type: 'cook'});
  // Steps can be given as a function of the link. It runs when the orders before it are done, so
  // it reads the program after the start has gone out.
  runSteps(link, async link => {
    const {program} = (await link.send('GetFullProgram')) ?? {};
    return program === undefined ? null : [{send: 'Season', values: {program}}];
  });
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual([...cooked, 'GetFullProgram', 'Season 3']);
});

// The last press decides. How many stops go out is left open, as long as there is one and no
// `Start`.
test('who stops, starts and stops again has nothing started, also while the start waits for a reading', async () => {
  const {sent, ask, openPage} = createCooker({...willing, SetisSound: late(1000, {})});
  openPage().ask({type: 'mute'});
  for (const type of ['stop', 'cook', 'stop'] as const) ask({type});
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent()).toContain('Stop');
  expect(sent()).not.toContain('Start');
});

// At 1000 ms the reading is still out and the start behind it undecided. The newer program takes
// its place, so neither `SetFullProgram 3` nor `Start` is sent.
test('a start that still waits for a reading does not follow the program that is chosen meanwhile', async () => {
  const {link, sent, ask, openPage} = createCooker({...willing, GetFullProgram: late(2000, {program: 3})});
  openPage().ask({type: 'mute'});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  runSteps(link, async () => [{send: 'SetFullProgram', values: {program: 5}}]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent()).toEqual(['SetisSound', 'GetFullProgram', 'SetFullProgram 5']);
});

// The other page's order is cut after its first command, which takes 4 s: its `Start` does not go
// out once a newer program has been asked for.
test('a program that had to wait for a reading keeps what is left of a start before it from going out', async () => {
  const {sent, ask, openPage} = createCooker({...willing, SetFullProgram: late(4000, {success: true})});
  openPage().ask({type: 'cook'});
  ask({type: 'set', program: 5});
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sent()).toEqual(['SetFullProgram 3', 'GetFullProgram', 'SetFullProgram 5']);
});

// Program 5 is pressed at 5000 ms, before the answer to `Start` at 5600. The late start is still
// stopped a second time, and the program goes out after that.
test('a program that is chosen after a stop holds, and keeps no late start from being stopped again', async () => {
  const {sent, ask} = createCooker({...willing, Start: late(5500, {}), Stop: late(2900, {})});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  ask({type: 'stop'});
  await jest.advanceTimersByTimeAsync(4000);
  ask({type: 'set', program: 5});
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sent()).toEqual([...cooked, 'Stop', 'Stop', 'SetFullProgram 5']);
});

// The start of `soak` would add `SetFullProgram 2` once it is answered at 2000 ms. Program 5 was
// chosen before that and is the newer wish, so the addition is left out.
test('a program that is chosen before the last of an order has gone out holds', async () => {
  const {sent, ask, openPage} = createCooker({...willing, Start: late(2000, {})});
  ask({type: 'soak'});
  openPage().ask({type: 'mute'});
  ask({type: 'set', program: 5});
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sent()).toContain('SetFullProgram 5');
  expect(sent()).not.toContain('SetFullProgram 2');
});

// Here program 5 is pressed at 6000 ms, after the answer to `Start` at 5600 has set off the second
// stop. At 8000 it is still held back, at 10000 it has gone out.
test('a program that is chosen while a late start is stopped again waits for that stop', async () => {
  const {sent, ask} = createCooker({...willing, Start: late(5500, {}), Stop: late(2900, {})});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  ask({type: 'stop'});
  await jest.advanceTimersByTimeAsync(5000);
  ask({type: 'set', program: 5});
  await jest.advanceTimersByTimeAsync(2000);
  expect(sent()).toEqual([...cooked, 'Stop', 'Stop']);
  await jest.advanceTimersByTimeAsync(2000);
  expect(sent()).toEqual([...cooked, 'Stop', 'Stop', 'SetFullProgram 5']);
});

// The program in between drops the first start and keeps the second from counting as its
// repetition. The readings are filtered out, since their number is not what is checked.
test('whoever starts, chooses another program and starts again has that started', async () => {
  const {link, sent, ask, openPage} = createCooker({...willing, GetFullProgram: late(2000, {program: 3})});
  openPage().ask({type: 'mute'});
  ask({type: 'cook'});
  runSteps(link, async () => [{send: 'SetFullProgram', values: {program: 5}}]);
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(9000);
  expect(sent().filter(command => command !== 'GetFullProgram')).toEqual([
    ...['SetisSound', 'SetFullProgram 5'],
    ...cooked,
  ]);
});

// At 4000 ms `Start` has gone out and hangs for 9 s. The second press joins it, although the order
// had been held up by a reading.
test('who presses again while a start hangs that had to wait for a reading has it sent once', async () => {
  const {link, sent, ask} = createCooker({...willing, Season: late(29_000, {}), Start: late(9000, {})});
  ask({type: 'season'});
  runSteps(link, [{send: 'SetisSound'}]);
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(4000);
  expect(sent()).toContain('Start');
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(30_000);
  expect(sent().filter(command => command === 'Start')).toHaveLength(1);
});

// The first `Start` is answered at 7100 ms, after the stop and the new start. Stopping again at
// that point would end what the person has just started.
test('who has started it anew after a stop keeps it on, when the answer to the first start comes at last', async () => {
  // Each start takes the next answer from the list, so the first takes 7 s and the second 50 ms.
  const answers = [late(7000, {}), late(50, {})];
  const {sent, ask, openPage} = createCooker({...willing, Start: async () => answers.shift()?.() ?? null});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(200);
  const page = openPage();
  page.ask({type: 'stop'});
  await jest.advanceTimersByTimeAsync(4000);
  page.ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sent().filter(command => command !== 'GetFullProgram')).toEqual([...cooked, 'Stop', ...cooked]);
});

// `Start` is out from 100 to 2100 ms and the page opens at 1000. It reads after the order has
// ended, so its setting carries program 3.
test('a page that opens while the appliance is being started waits for that before it decides', async () => {
  const {sent, ask, openPage} = createCooker({...willing, Start: late(2000, {})});
  ask({type: 'cook'});
  await jest.advanceTimersByTimeAsync(1000);
  openPage().ask({type: 'season'});
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent()).toEqual([...cooked, 'GetFullProgram', 'Season 3']);
});

// The reading before `Season 3` shows that the first page learned of the other's order under the
// new id.
test('pages of an appliance know of each other’s orders also when its id has changed meanwhile', async () => {
  const {link, sent, ask, openPage} = createCooker(willing);
  await ask({type: 'stop'});
  const old = link.deviceId;
  link.deviceId = `${old}, listed`;
  idsChanged({[old]: link.deviceId});
  openPage().ask({type: 'mute'});
  ask({type: 'season'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual(['Stop', 'SetisSound', 'GetFullProgram', 'Season 3']);
});

// The page's own stop gives it no reason to read. After the other page's stop it reads, and two
// refreshes in a row share one reading.
test('a page that comes back reads at once, but only what another page may have changed', async () => {
  const {sent, drawn, ask, refresh, openPage} = createCooker(willing);
  ask({type: 'stop'});
  refresh();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual(['Stop']);
  openPage().ask({type: 'stop'});
  refresh();
  refresh();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent().slice(2)).toEqual(['GetFullProgram']);
  expect(drawn.at(-1)).toBe('read');
});

// A program of 0 makes the reducer name what is finished. No steps come with it, so neither a
// command nor a hold on the connection stands in the log.
test('the end of a program is reported', () => {
  const {calls, hear} = createCooker({});
  hear({type: 'read', reading: {program: 0}});
  expect(calls).toEqual(['report soup']);
});
