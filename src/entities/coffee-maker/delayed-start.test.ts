/*
 * Runs the steps of a delayed start through the real step runner over a fake link, then checks the
 * commands sent, their order and how the run ended. Each row changes the model or the answers.
 */
import {runSteps} from '@/entities/appliance';
import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {delayedStartSteps} from './delayed-start';

type Answers = Record<string, Partial<Reply> | null>;

/**
 * The success in SetFullProgram's answer is what that step needs; without it the run ends as
 * refused.
 */
const willing = {
  GetFullProgram: {isAroma: true, isSound: false},
  SetCurrentTime: {},
  SetFullProgram: {success: true},
  Start: {},
};
/**
 * Aroma and sound must return just as GetFullProgram gave them, one on and one off, so a mix-up
 * would show.
 */
const program = {delayedHours: 0, delayedMinutes: 45, isDelayedStart: true, isAroma: true, isSound: false};
const read = ['GetFullProgram', undefined];
/**
 * The steps read the real time, so any hour will do.
 */
const clock = ['SetCurrentTime', expect.objectContaining({currentTimeHours: expect.any(Number)})];
const set = ['SetFullProgram', program];
const start = ['Start', undefined];

test.each([
  ['leaves aroma and sound as they are', 'LZP-C710V', willing, [read, set], 'done'],
  [
    'takes a command of its own where the series wants it',
    'LZP-C720V-E',
    willing,
    [read, clock, set, start],
    'done',
  ],
  ['ends when it is refused', 'LZP-C720V', {...willing, SetFullProgram: {}}, [read, clock, set], 'refused'],
  ['is not sent to a machine that is gone', 'LZP-C720V', {}, [read], 'brokenOff'],
  ['is not sent when the gateway has no reading', 'LZP-C720V', {GetFullProgram: {}}, [read], 'brokenOff'],
])('a delayed start %s', async (_what, model, answers: Answers, sent, ending) => {
  // A command without a listed answer gets null, as from a machine that is gone.
  const send = jest.fn(async (command: string, _values?: object) => answers[command] ?? null);
  // Every command is allowed, so the model and hasClock alone decide what is sent.
  const link = {send, can: () => true, keep: () => () => undefined} as Partial<Link> as Link;
  const order = {model, hasClock: model !== 'LZP-C710V', hours: 0, minutes: 45};
  expect(await runSteps(link, link => delayedStartSteps(order, link))).toBe(ending);
  expect(send.mock.calls.map(([command, values]) => [command, values])).toEqual(sent);
});
