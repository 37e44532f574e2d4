/*
 * Tests polling at two levels. The poller runs on a clock that the test ticks by hand, with
 * readings answered in an order of its choosing, so races can be staged exactly. The hook runs in
 * a fake screen on Jest's fake timers, where counts of readings and redraws show the effect of
 * focus and options.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useState} from 'react';
import {fakeScreen} from '../navigation/fake-screen';
import {useFocusPoll} from '.';
import {type Clock, createPoller} from './poller';

type State = {degrees: number};

/** An appliance that answers when the test says so, in any order. */
const slowAppliance = () => {
  const asked: {answer: (state: State) => void; fail: () => void}[] = [];
  // Each call keeps its own resolvers, so `asked[1]` is the second reading and may be answered
  // before the first.
  const read = () => new Promise<State>((answer, fail) => void asked.push({answer, fail}));
  return {asked, read};
};

/**
 * An immediate runs after the promise callbacks already queued, so an answer has reached the
 * poller by then. It needs real timers, which this group of tests has.
 */
const settled = () => new Promise(setImmediate);

describe('the poller', () => {
  const begin = ({isPatient = false} = {}) => {
    const {asked, read} = slowAppliance();
    const heard: (State | null)[] = [];
    let tick = () => {};
    // Keeps the job instead of scheduling it. Stopping the clock puts an empty job in its place,
    // so later ticks do nothing.
    const clock: Clock = job => {
      tick = job;
      return () => {
        tick = () => {};
      };
    };
    const poller = createPoller<State>({read, onReading: reading => heard.push(reading), clock});
    const close = poller.open();
    const stop = poller.start(800, isPatient);
    // The wrapper looks `tick` up at each call, because the clock reassigns it on start and on
    // stop.
    return {asked, heard, poller, close, stop, tick: () => tick()};
  };

  test('asks again while the last reading is under way; an older one never follows a newer one', async () => {
    const {asked, heard, tick} = begin();
    tick();
    tick();
    tick();
    asked[1]?.answer({degrees: 2});
    await settled();
    asked[0]?.answer({degrees: 1});
    await settled();
    asked[2]?.fail();
    await settled();
    // The first reading, answered after the second, is left out; the failure of the third is heard
    // as null.
    expect(heard).toEqual([{degrees: 2}, null]);
  });

  test('a patient one asks again when something has changed meanwhile, or an answer must have been lost', async () => {
    const {asked, heard, poller, tick} = begin({isPatient: true});
    tick();
    tick();
    expect(asked).toHaveLength(1);
    // Without this the next tick would ask nothing, since the first reading is still unanswered.
    poller.dropUnderWay();
    tick();
    asked[1]?.answer({degrees: 2});
    await settled();
    tick();
    tick();
    tick();
    expect(asked).toHaveLength(3);
    tick();
    // The third reading has been left unanswered for two further ticks; on this one the poller
    // stops waiting and asks a fourth time.
    expect(asked).toHaveLength(4);
    expect(heard).toEqual([{degrees: 2}]);
  });

  test('whoever waits for an answer that is lost goes on with the next one, not with an older one', async () => {
    const {asked, poller, tick} = begin();
    const goOn = jest.fn();
    tick();
    // This makes the second reading, `asked[1]`, which is never answered. The first was asked
    // before it and must not release the waiter; the third was asked after it and does.
    poller.readNow().then(goOn);
    tick();
    asked[0]?.answer({degrees: 1});
    await settled();
    expect(goOn).not.toHaveBeenCalled();
    asked[2]?.answer({degrees: 2});
    await settled();
    expect(goOn).toHaveBeenCalled();
  });

  test('gives the same object for the same state', async () => {
    const {asked, heard, tick} = begin();
    for (const degrees of [20, 20, 21]) {
      tick();
      asked.at(-1)?.answer({degrees});
      await settled();
    }
    // Each answer is a new object, so `toBe` holds only if the poller hands out the earlier one
    // again for equal content.
    expect(heard[1]).toBe(heard[0]);
    expect(heard[2]).toEqual({degrees: 21});
  });

  test('drops what was asked for before a command, and hears the next', async () => {
    const {asked, heard, poller, tick} = begin();
    tick();
    poller.dropUnderWay();
    tick();
    asked[0]?.answer({degrees: 1});
    asked[1]?.answer({degrees: 2});
    await settled();
    expect(heard).toEqual([{degrees: 2}]);
  });

  test('a reading under way when the clock stops arrives; once closed, nothing arrives or is asked', async () => {
    const {asked, heard, poller, close, stop, tick} = begin();
    tick();
    tick();
    // Stopping and closing differ: the first answer, which comes after `stop`, is still heard,
    // while the second, after `close`, is not, and `readNow` adds no third reading.
    stop();
    asked[0]?.answer({degrees: 1});
    await settled();
    close();
    asked[1]?.answer({degrees: 2});
    poller.readNow();
    await settled();
    expect(heard).toEqual([{degrees: 1}]);
    expect(asked).toHaveLength(2);
  });
});

describe('in a component', () => {
  // The async advance lets promise callbacks run between timers, and `act` applies the state
  // updates that they cause.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('polls in focus only, and draws only what has changed', async () => {
    const {wrapper, cover} = fakeScreen();
    let degrees = 20;
    const read = jest.fn(async () => ({degrees}));
    const draw = jest.fn();
    renderHook(
      () => {
        const [state, setState] = useState<State | null>(null);
        useFocusPoll({read, onReading: setState, every: 3000});
        draw(state?.degrees);
      },
      {wrapper},
    );
    await pass(9000);
    degrees = 21;
    await pass(3000);
    // Four readings, at 3, 6, 9 and 12 seconds, give only two redraws after the first draw,
    // because 20 came three times.
    expect(draw.mock.calls).toEqual([[undefined], [20], [21]]);
    expect(read).toHaveBeenCalledTimes(4);

    cover(true);
    await pass(9000);
    expect(read).toHaveBeenCalledTimes(4);
    cover(false);
    // Coming back into focus does not read at once by default; the fifth reading comes a full
    // interval later.
    await pass(3000);
    expect(read).toHaveBeenCalledTimes(5);
  });

  // In the first case two ticks and a reading at the start make 3, the covered time adds none, and
  // the return adds one at once and one a second later: 5. In the second the cover is ignored, so
  // five seconds give 5.
  test.each([
    ['at once, when it is asked to', {startsAtOnce: true}, 5],
    ['under other screens, when it is asked to', {inFocusOnly: false}, 5],
    ['nobody, while there is nobody to ask', {isOn: false}, 0],
  ])('reads %s', async (_when, options, times) => {
    const {wrapper, cover} = fakeScreen();
    const read = jest.fn(async () => null);
    const {unmount} = renderHook(
      () => useFocusPoll({read, onReading: () => undefined, every: 1000, ...options}),
      {wrapper},
    );
    await pass(2000);
    cover(true);
    await pass(2000);
    cover(false);
    await pass(0);
    await pass(1000);
    unmount();
    // Time after the unmount must add no readings to the count.
    await pass(5000);
    expect(read).toHaveBeenCalledTimes(times);
  });
});
