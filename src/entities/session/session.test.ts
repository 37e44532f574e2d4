/*
 * Runs the session stores against secure storage and checks what is left after a save, a failed
 * save, a sign-out halfway, a start and a new code. The tests share the same module-level stores,
 * so these are reset before each one. Spies are undone afterwards, or a broken write would reach
 * the next test.
 */
import {resetSessionDomainStores} from '@/shared/lib/store';
import {secureStorage} from '@/shared/platform/secure-storage';
import {
  $otpStore,
  $personalDataStore,
  decrementAttempts,
  setCodeDurationFx,
  updateOtpState,
  updatePersonalData,
} from './account-flow';
import {$authStore, resetAuthorization, restoreSession} from './auth-store';
import {getTokenFromKeychain, getTokensFromKeychain, resetTokensFromKeychain} from './token-storage';
import {$tokenStore, saveTokenPairFx} from './token-store';

const tokens = {accessToken: 'a', refreshToken: 'r', logoutToken: 'l'};

beforeEach(() => {
  resetSessionDomainStores();
  resetAuthorization();
});

afterEach(() => jest.restoreAllMocks());

test('a kept triple signs the user in', async () => {
  await saveTokenPairFx(tokens);
  expect(await getTokensFromKeychain()).toEqual(tokens);
  expect($authStore.getState().isLoggedIn).toBe(true);
});

test('a triple that is not kept whole signs nobody in', async () => {
  const set = secureStorage.set;
  // `set` was taken before the spy, or the mock would call itself. The access and refresh tokens
  // are written first and go through; the third write fails.
  jest.spyOn(secureStorage, 'set').mockImplementation(async (service, ...rest) => {
    if (service === 'TOKEN_LOGOUT') throw new Error('full');
    await set(service, ...rest);
  });
  await expect(saveTokenPairFx({...tokens, accessToken: 'new'})).rejects.toThrow('Failed to save tokens');
  expect($tokenStore.getState()).toEqual({});
  expect(await getTokenFromKeychain('ACCESS')).toBe('new');
});

test('whoever signs out while new tokens are being kept is not signed in by them', async () => {
  // Not awaited: the effect notes its session at once, and the reset ends that session before the
  // save is done.
  const keeping = saveTokenPairFx(tokens);
  resetSessionDomainStores();
  resetAuthorization();
  await expect(keeping).rejects.toThrow('ended');
  expect($authStore.getState().isLoggedIn).toBe(false);
});

test.each([
  ['keeps the session whose tokens are there', tokens, {firstName: 'Anna'}],
  ['forgets a session whose tokens the phone has lost', null, {}],
])('a start %s', async (_what, kept, left) => {
  await (kept ? saveTokenPairFx(kept) : resetTokensFromKeychain());
  updatePersonalData({firstName: 'Anna'});
  restoreSession();
  // A turn of the event loop lets the reads that `restoreSession` has begun finish.
  await new Promise(setImmediate);
  expect($personalDataStore.getState()).toEqual(left);
});

test('the attempts left count down to 0 and then are unknown', () => {
  updateOtpState({remainingAttempts: 2});
  const left = [1, 2, 3, 4].map(() => {
    decrementAttempts();
    return $otpStore.getState().remainingAttempts;
  });
  expect(left).toEqual([1, 0, null, null]);
});

test("a new code's lifetime takes the place of the old one's", () => {
  jest.useFakeTimers();
  setCodeDurationFx(60);
  jest.advanceTimersByTime(40_000);
  setCodeDurationFx(30);
  jest.advanceTimersByTime(29_000);
  // 69 s after the first code its 60 s are over, but the second lasts until 40 + 30 = 70 s.
  expect($otpStore.getState().isCodeValid).toBe(true);
  jest.advanceTimersByTime(1000);
  expect($otpStore.getState().isCodeValid).toBe(false);
  jest.useRealTimers();
});
