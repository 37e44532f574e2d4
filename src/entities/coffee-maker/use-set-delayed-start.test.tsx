/*
 * Runs the delayed-start mutation against a fake link whose replies each case lists by command.
 * The link records every command with its values and the fake time at which it came, so a case can
 * compare order, content and pauses at once. Beside that stands what the page heard: success,
 * failure or, once it has left, nothing.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import type {Link} from '@/entities/link';
import {queryClient} from '@/shared/api/query';
import type {Reply} from '@/shared/ble';
import {useSetDelayedStart} from '.';

type Answers = Record<string, Partial<Reply> | null>;

/** A page that orders coffee for 0:45; `sent` has the time that had passed with each command. */
const order = async (model: string, answers: Answers, {leavesAtOnce = false} = {}) => {
  // Each entry is milliseconds, command and, where there are any, its values; a command without
  // values leaves a pair.
  const sent: unknown[][] = [];
  const begun = Date.now();
  const link = {
    can: () => true,
    keep: () => () => undefined,
    send: async (command: string, values?: object) => {
      sent.push([Date.now() - begun, command, ...(values ? [values] : [])]);
      // A command that is not listed gets null, as from a machine that does not answer, while `{}`
      // is an answer that carries no field.
      return answers[command] ?? null;
    },
  } as Partial<Link> as Link;
  const heard: string[] = [];
  const page = renderHook(useSetDelayedStart, {
    wrapper: ({children}: PropsWithChildren) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  });
  act(() =>
    page.result.current.mutate(
      {link, model, hours: 0, minutes: 45},
      {onSuccess: () => heard.push('set'), onError: () => heard.push('failed')},
    ),
  );
  // The mutation lives in the query client and runs on after the unmount, but callbacks given to
  // `mutate` are dropped with the page.
  if (leavesAtOnce) page.unmount();
  // One second outlasts the pause of 100 ms, and the async form lets the promises between the
  // commands settle.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return {sent, heard};
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

/**
 * `Start` names nothing that it needs, so its empty reply counts as taken; `SetFullProgram` fails
 * without `success`.
 */
const willing = {GetFullProgram: {isAroma: true, isSound: false}, SetFullProgram: {success: true}, Start: {}};
const program = {delayedHours: 0, delayedMinutes: 45, isDelayedStart: true, isAroma: true, isSound: false};
const read = [0, 'GetFullProgram'];
const set = [0, 'SetFullProgram', program];
/**
 * 100 is the pause that follows `SetFullProgram`.
 */
const start = [100, 'Start'];

// The link can do everything here, so the series alone decides about `Start`: C720V-E gets it,
// C710V does not.
test.each([
  ['leaves aroma and sound as they are', 'LZP-C710V', willing, [read, set], 'set'],
  ['takes a command of its own where the series wants it', 'LZP-C720V-E', willing, [read, set, start], 'set'],
  ['ends when it is refused', 'LZP-C720V', {...willing, SetFullProgram: {}}, [read, set], 'failed'],
  ['is not sent to a machine that is gone', 'LZP-C720V', {}, [read], 'failed'],
  ['is not sent when the gateway has no reading', 'LZP-C720V', {GetFullProgram: {}}, [read], 'failed'],
])('a delayed start %s', async (_what, model, answers: Answers, sent, outcome) => {
  expect(await order(model, answers)).toEqual({sent, heard: [outcome]});
});

test('whoever leaves at once has the coffee all the same, and is not taken elsewhere', async () => {
  expect(await order('LZP-C720V', willing, {leavesAtOnce: true})).toEqual({
    sent: [read, set, start],
    heard: [],
  });
});
