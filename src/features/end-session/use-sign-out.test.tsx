/*
 * Runs the sign-out hook against a fake cloud and looks at both ends: which requests went out with
 * which tokens, and what is left in the keychain and the auth store. The tokens are saved first,
 * since the hook reads them from the keychain before it wipes the phone and sends the logout last.
 * The final test calls the clearing alone and looks at the scheduled notifications.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {$authStore, getTokensFromKeychain, saveTokenPairFx} from '@/entities/session';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {notifications} from '@/shared/platform/notifications';
import {clearSessionData, useSignOut} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('the cloud ends the session by its own tokens, though the phone has forgotten them', async () => {
  const sent = fakeCloud();
  await saveTokenPairFx({accessToken: 'access', refreshToken: 'refresh', logoutToken: 'logout'});
  const {result} = renderHook(useSignOut, {wrapper});
  await act(() => result.current());
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(sent[0]?.headers.Authorization).toBe('Bearer access');
  expect(JSON.parse(String(sent[0]?.body))).toEqual({logoutToken: 'logout'});
  // The clearing does not await the keychain, so the tokens may still be there when the hook has
  // returned.
  await waitFor(async () => expect(await getTokensFromKeychain()).toBeNull());
  expect($authStore.getState().isLoggedIn).toBe(false);
});

test('a token that has run out is renewed once, and the session ends by the new ones', async () => {
  const newTokens = {accessToken: 'new', refreshToken: 'new', logoutToken: 'new'};
  // The new access token alone is accepted: the first logout gets 401, the refresh hands out the
  // new tokens, and the second logout gets 200.
  const sent = fakeCloud(({request, headers}) => {
    if (request.endsWith('/refresh')) return {data: newTokens};
    return {status: headers.Authorization === 'Bearer new' ? 200 : 401};
  });
  await saveTokenPairFx({accessToken: 'old', refreshToken: 'old', logoutToken: 'old'});
  const {result} = renderHook(useSignOut, {wrapper});
  await act(() => result.current());
  // The next person is quick.
  await act(() => saveTokenPairFx({accessToken: 'next', refreshToken: 'next', logoutToken: 'next'}));
  await waitFor(() => expect(sent).toHaveLength(3));
  expect(sent.map(({body}) => JSON.parse(String(body)))).toEqual([
    {logoutToken: 'old'},
    {refreshToken: 'old'},
    {logoutToken: 'new'},
  ]);
  // The renewed tokens belong to the session that has ended, so they must not replace those of the
  // person who signed in meanwhile.
  expect((await getTokensFromKeychain())?.accessToken).toBe('next');
});

test('what the phone was to tell of an appliance goes with the session', async () => {
  const notice = {notification: {id: 'oven', title: 'Программа завершена'}, trigger: {timestamp: 0}};
  jest.spyOn(notifications, 'scheduled').mockResolvedValue([notice]);
  const cancel = jest.spyOn(notifications, 'cancel').mockResolvedValue();
  clearSessionData();
  await waitFor(() => expect(cancel).toHaveBeenCalledWith('oven'));
});
