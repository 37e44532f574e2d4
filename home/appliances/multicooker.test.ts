/*
 * Checks how multicookers count time: over Bluetooth, which end of the program a delay is told to,
 * and over Wi-Fi, what is at work after a delay and during heating up. A test clock is passed on
 * by hand where time matters.
 */
import {createClock} from '../clock';
import {STEAM} from '../cloud/catalogue/multicooker';
import {createMulticooker} from './multicooker';
import {createWifiMulticooker} from './wifi-multicooker';

const HOUR = 60 * 60_000;

test.each([
  ['QAX-PBN531', 'the start', 2, 2],
  ['HVN-P530V', 'the end', 3, 3],
  ['HVJ-U610V', 'the start, though it is told the end', 3, 2],
])('%s counts a delay to %s', (model, _, delayedHours, remainingTimeHours) => {
  // The program takes one hour. Told 3 hours to the end, the cooker waits 2: one model adds the
  // hour again when read and tells 3, the multi-kitchen tells the bare 2.
  const cooker = createMulticooker({address: '', model, pairToken: null, clock: createClock()});
  cooker.carryOut?.('SetFullProgram', {program: 2, timeHours: 1, delayedHours});
  cooker.carryOut?.('Start', {});
  expect(cooker.carryOut?.('GetFullProgram', {})).toMatchObject({remainingTimeHours, timeHours: 1});
});

test('a stopped Wi-Fi multicooker that is told only a delay cooks its program after it', () => {
  const clock = createClock();
  const {body, set, start, read} = createWifiMulticooker(clock);
  body.stop();
  set({delayTime: 60});
  start();
  // Exactly the 60 minutes of the delay, so cooking has just begun and its whole time remains.
  clock.pass(HOUR);
  expect(read()).toMatchObject({workMode: 'COOKING', remainTime: 30});
});

test('a Wi-Fi multicooker that heats its water up is at work already', () => {
  const {body, set, start, read} = createWifiMulticooker(createClock());
  body.stop();
  set({programId: STEAM});
  start();
  expect(read()).toMatchObject({workMode: 'COOKING', remainTime: 40});
});
