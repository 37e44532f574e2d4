/*
 * Checks which handler `apiErrorGuard` picks for a failure and when `reportUntaken` shows a
 * notice. Failures are built by hand, without a network, and the handlers from `say` return a word
 * that tells which entry won. The defaults and the record of taken failures live in the guard's
 * module, so they outlast a single test.
 */
import axios from 'axios';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {apiErrorGuard, type ErrorHandlers, initDefaultErrorHandlers, reportUntaken} from './error-guard';

/**
 * Without a status there is no `response` at all, as when the line is lost.
 */
const failure = (status?: number, code?: string) =>
  new axios.AxiosError(
    'failed',
    undefined,
    undefined,
    null,
    status ? ({status, data: {code}} as never) : undefined,
  );

const say = (what: string) => () => what;

// Only 500 has a default: a 404 or 422 that a table doesn't take finds nothing.
beforeEach(() => initDefaultErrorHandlers({500: say('later')}));

const codes = {422: {OtpMismatchError: say('wrong code')}};
const unknownAlone = {422: {OtpMissmatchError: say('never')}};
const misspelt = {422: {...codes[422], OtpMissmatchError: say('never')}};

test.each<[string, ErrorHandlers, unknown, unknown]>([
  ['its own entry', {404: say('none')}, failure(404), 'none'],
  ['the default', {404: say('none')}, failure(500), 'later'],
  ['its own entry before the default', {500: say('mine')}, failure(500), 'mine'],
  ['nothing without an entry', {}, failure(404), undefined],
  ['the entry for all requests', {httpClient: say('any')}, failure(404), 'any'],
  ['the entry for all requests when no answer came', {httpClient: say('any')}, failure(), 'any'],
  ['nothing once its session has ended', {httpClient: say('any')}, new axios.CanceledError(), undefined],
  ['the entry of the code', codes, failure(422, 'OtpMismatchError'), 'wrong code'],
  ['nothing for a code that is not listed', codes, failure(422, 'constructor'), undefined],
  ['the default for it', {500: codes[422]}, failure(500, 'constructor'), 'later'],
  ['its own entry for the unknown', {unknown: say('mine')}, failure(404), 'mine'],
  ['the rest of the codes', {422: {...codes[422], otherwise: say('other')}}, failure(422, 'New'), 'other'],
])('a failure finds %s', (_what, handlers, error, result) => {
  // For `failure(422, 'constructor')` a plain lookup would find what objects inherit; own keys
  // alone count, so the result is undefined.
  expect(apiErrorGuard(handlers)(error)).toBe(result);
});

test('what is no failed request goes to the entry for the unknown', () => {
  const unknown = jest.fn();
  apiErrorGuard({unknown, httpClient: say('any')})(new Error('no tokens'));
  expect(unknown).toHaveBeenCalledWith(new Error('no tokens'));
});

test('a misspelt code is an error of types, wherever the table was made', () => {
  // @ts-expect-error
  apiErrorGuard({422: {OtpMissmatchError: say('never')}});
  // @ts-expect-error
  apiErrorGuard({...misspelt, 404: say('none')});
  // @ts-expect-error
  apiErrorGuard(unknownAlone);
});

test('a press that fails says so, unless a table takes the failure or it is none', () => {
  const shown = (error: unknown, handlers: ErrorHandlers = {}) => {
    // Cancelled first, so that the count belongs to this failure alone. The guard must run before
    // `reportUntaken`, which asks whether this very error object was taken.
    cancelSnack();
    apiErrorGuard(handlers)(error);
    reportUntaken(error);
    return $notifications.getState().length;
  };
  expect([failure(), failure(401), failure(429), new Error()].map(error => shown(error))).toEqual([
    1, 1, 1, 1,
  ]);
  // 'New' has no entry, no `otherwise` and no default for 422, so nobody takes it.
  expect(shown(failure(422, 'New'), codes)).toBe(1);
  expect(shown(failure(422, 'OtpMismatchError'), codes)).toBe(0);
  expect(shown(new axios.CanceledError())).toBe(0);
});
