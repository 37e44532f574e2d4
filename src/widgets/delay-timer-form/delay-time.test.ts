/*
 * Checks the delay arithmetic against a fixed clock. Each row sets the time, asks for an error
 * first and compares the delay only when there is none, as a form would use the two functions.
 */
import {set} from 'date-fns/set';
import {getDelayTime, validateFinishTime} from '.';

const at = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return set(new Date(2027, 0, 15), {hours, minutes});
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// 18:00 with 60 minutes to 18:00 means tomorrow: 1080 - 60 - 1080 = -60, which wraps to 1380.
test.each([
  ['18:00', 60, '18:30', 'too soon'],
  ['18:00', 60, '19:00', 'too soon'],
  ['18:00', 60, '19:01', 1],
  ['18:00', 60, '20:00', 60],
  ['18:00', 60, '07:00', 720],
  ['18:00', 60, '18:00', 1380],
  ['23:00', 120, '00:30', 'too soon'],
  ['23:00', 120, '01:01', 1],
  ['23:00', 30, '23:45', 15],
])('at %s a program of %i minutes that is to end at %s: %s', (now, programMinutes, finish, delayOrError) => {
  jest.setSystemTime(at(now));
  const error = validateFinishTime(at(finish), programMinutes);
  const delay = getDelayTime({
    delayType: 'TO_FINISH',
    timeToStart: at('01:00'),
    timeToFinish: at(finish),
    programMinutes,
  });
  expect(error ? 'too soon' : delay).toBe(delayOrError);
});

// 01:30 gives 90 with no clock set; a missing time gives undefined even in the mode that does not
// read it.
test('the time to start is a duration, whatever the clock says', () => {
  const times = {timeToStart: at('01:30'), timeToFinish: at('12:00')};
  expect(getDelayTime({delayType: 'TO_START', ...times, programMinutes: 40})).toBe(90);
  expect(getDelayTime({delayType: 'TO_START', timeToStart: at('01:30'), programMinutes: 40})).toBeUndefined();
});
