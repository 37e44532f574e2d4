/*
 * Checks how a token is read from a captcha message and which waiting screen gets it.
 */
import {act, renderHook} from '@testing-library/react-native';
import {$tokenStore, updateAuthTokens} from '@/entities/session';
import {useCaptchaRetry} from '.';
import {tokenIn} from './captcha-page';

// 'token:abctoken:def' splits into '', 'abc' and 'def', and the second part is taken; a bare
// 'token:' leaves an empty part, which counts as no token.
test.each([
  ['token:abc', 'abc'],
  ['token:abctoken:def', 'abc'],
  ['token:', undefined],
  ['error:Failed to resolve captcha', undefined],
])('the message "%s" brings the token %s', (message, token) => {
  expect(tokenIn(message)).toBe(token);
});

test('a solved captcha sends one request again, that of the screen that opened it last', () => {
  const send = {below: jest.fn(), above: jest.fn()};
  const below = renderHook(() => useCaptchaRetry(send.below, jest.fn()));
  const above = renderHook(() => useCaptchaRetry(send.above, jest.fn()));
  // Both hooks now hold a request, but the second call makes `above` the last asker, so the token
  // goes to it alone.
  act(() => below.result.current('left unsolved'));
  act(() => above.result.current('number'));
  act(() => updateAuthTokens({captchaToken: 'solved'}));
  expect(send.above.mock.calls).toEqual([['number', 'solved']]);
  expect(send.below).not.toHaveBeenCalled();
  expect($tokenStore.getState().captchaToken).toBeNull();
});
