/*
 * Drives followUpdate with a fake clock and scripted cloud answers, and records in one list, in
 * order, the percents shown, the install command and the status that the update becomes. A new
 * status also ends the following, as the effect in the app does when its status changes. Time
 * moves by pass, which lets promises settle between the timers.
 */
import {createFakeForeground} from '@/shared/lib/fake-foreground';
import {followUpdate} from './follow-update';
import type {FirmwareUpdateStatus} from './status';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** An update whose cloud gives these answers, the last one again and again; an error is no answer. */
const follow = (status: FirmwareUpdateStatus, answers: unknown[]) => {
  const read = async () => {
    // The last answer stays in the list: [0, silence, 42, 100] gives 0, no answer, 42, 100, 100
    // and so on.
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    if (answer instanceof Error) throw answer;
    return answer as never;
  };
  const happened: unknown[] = [];
  const end = followUpdate(status, {
    cloud: {readPercent: read, readVersions: read, install: () => happened.push('install')},
    showPercent: percent => happened.push(percent),
    become: next => {
      happened.push(next);
      end?.();
    },
  });
  return {happened, end};
};

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const silence = new Error('no answer');

test('once the firmware is there it is installed, one time, and a second later the installation begins', async () => {
  const {happened} = follow('LOADING', [0, silence, 42, 100]);
  await pass(4);
  expect(happened).toEqual([0, 42, 100, 'install']);
  await pass(1);
  // The fifth reading shows 100 again but installs nothing, since the download already counts as
  // complete; then the second of waiting is over.
  expect(happened).toEqual([0, 42, 100, 'install', 100, 'INSTALLING']);
  await pass(120);
  // Still six entries after two minutes: the end has stopped both the polling and the waiting.
  expect(happened).toHaveLength(6);
});

test('a download that does not come to its end within a minute has failed', async () => {
  const {happened} = follow('LOADING', [99]);
  await pass(59);
  expect(new Set(happened)).toEqual(new Set([99]));
  await pass(1);
  expect(happened.at(-1)).toBe('FAILED');
});

test('a firmware that is there when the phone comes out of the pocket is installed', async () => {
  const show = createFakeForeground();
  const {happened} = follow('LOADING', [100]);
  // The minute of patience must not run out behind other apps, or FAILED would come before the
  // first answer.
  show(false);
  jest.advanceTimersByTime(60_000); // all at once, before any answer
  show(true);
  await pass(1);
  expect(happened).toContain('install');
  expect(happened).not.toContain('FAILED');
});

test.each([
  [{firmwareVer: 2, latestFirmwareVersion: 2}, 'SUCCESS'],
  [{firmwareVer: 3, latestFirmwareVersion: 2}, 'SUCCESS'],
  [{firmwareVer: 2}, 'SUCCESS'],
  [{firmwareVer: 1, latestFirmwareVersion: 2}, 'FAILED'],
])('after the installation the first answer decides: %j is %s', async (versions, status) => {
  const {happened} = follow('INSTALLING', [silence, silence, versions]);
  await pass(2);
  expect(happened).toEqual([]);
  // The third question, at three seconds, brings the versions. The rest of the minute shows that
  // no NOT_REQUESTED follows the verdict.
  await pass(60);
  expect(happened).toEqual([status]);
});

test('an appliance that says nothing for a minute is left alone, and one that is not looked at decides nothing', async () => {
  const silent = follow('INSTALLING', [silence]);
  const left = follow('INSTALLING', [{firmwareVer: 2}]);
  // Ended before its first question, so the versions that would mean SUCCESS are never reported.
  left.end?.();
  await pass(60);
  expect(silent.happened).toEqual(['NOT_REQUESTED']);
  expect(left.happened).toEqual([]);
});
