import axios from 'axios';
import {apiErrorGuard, type ErrorHandlers, initDefaultErrorHandlers, reportNoAnswer} from './error-guard';

const failure = (status?: number, code?: string) =>
  new axios.AxiosError(
    'failed',
    undefined,
    undefined,
    null,
    status ? ({status, data: {code}} as never) : undefined,
  );

const say = (what: string) => () => what;

beforeEach(() => initDefaultErrorHandlers({500: say('later')}));

const codes = {422: {OtpMismatchError: say('wrong code')}};

test.each<[string, ErrorHandlers, unknown, unknown]>([
  ['its own entry', {404: say('none')}, failure(404), 'none'],
  ['the default', {404: say('none')}, failure(500), 'later'],
  ['its own entry before the default', {500: say('mine')}, failure(500), 'mine'],
  ['nothing without an entry', {}, failure(404), undefined],
  ['the entry for all requests', {httpClient: say('any')}, failure(404), 'any'],
  ['the entry for all requests when no answer came', {httpClient: say('any')}, failure(), 'any'],
  ['the entry of the code', codes, failure(422, 'OtpMismatchError'), 'wrong code'],
  ['nothing for a code that is not listed', codes, failure(422, 'constructor'), undefined],
  ['the rest of the codes', {422: {...codes[422], otherwise: say('other')}}, failure(422, 'New'), 'other'],
])('a failure finds %s', (_what, handlers, error, result) => {
  expect(apiErrorGuard(handlers)(error)).toBe(result);
});

test('what is no failed request goes to the entry for the unknown', () => {
  const unknown = jest.fn();
  apiErrorGuard({unknown, httpClient: say('any')})(new Error('no tokens'));
  expect(unknown).toHaveBeenCalledWith(new Error('no tokens'));
});

test('only a request without an answer is reported as one', () => {
  const sayTryLater = jest.fn();
  initDefaultErrorHandlers({408: sayTryLater});
  for (const error of [failure(404), new Error(), new axios.CanceledError(), failure()])
    reportNoAnswer(error);
  expect(sayTryLater.mock.calls).toEqual([[failure()]]);
});
