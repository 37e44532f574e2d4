/*
 * Checks the profile's requests and store together, with `fakeCloud` answering in place of the
 * network. An answer runs through `mapApiBiometricProfile` into the store, from which
 * `useBiometricProfile` reads; a change goes out as a PUT, after a GET when it has no body type.
 * The tests share one query client and one store, so the cache is cleared after each test and the
 * store is filled where its old content matters.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {biometricProfileModel, useBiometricProfile, useGetBiometricProfile, usePutProfileBiometrics} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const known = {sex: 'MALE', height: 180, birthDate: '1990-05-17T00:00:00.000Z', bodyType: 'ATHLETIC'};

afterEach(() => act(() => queryClient.clear()));

test.each([
  ['all of it', known, {isBioProfileFilled: true, height: 180, bodyType: 'ATHLETIC'}],
  ['no birth date', {...known, birthDate: undefined}, {isBioProfileFilled: false}],
  ['a height of 0', {...known, height: 0}, {isBioProfileFilled: false}],
  ['a target', {targetWeight: 70_000}, {weightTarget: {value: 70_000, status: 'SET'}}],
  ['a target as text', {targetWeight: '70500'}, {weightTarget: {value: 70_500, status: 'SET'}}],
  ['a target of 0', {targetWeight: 0}, {weightTarget: {value: null, status: 'UNSET'}}],
])('what the cloud says takes the place of what the phone knew: %s', async (_what, data, profile) => {
  // Everything is known beforehand, so a field that the answer lacks has to be removed: a birth
  // date left over from here would keep `isBioProfileFilled` true.
  biometricProfileModel.updatePartial({...known, birthDate: new Date()} as never);
  fakeCloud(() => ({data}));
  const {result} = renderHook(() => [useGetBiometricProfile().isSuccess, useBiometricProfile()], {wrapper});
  await waitFor(() => expect(result.current[0]).toBe(true));
  expect(result.current[1]).toMatchObject(profile);
});

// `mutationFn` takes the body type of the change, else the cloud's, else Normal. JSON leaves out
// an undefined one, which gives the third case.
test.each([
  ['as the other phone has chosen it', 'ATHLETIC', {targetWeight: 70_000}, 'ATHLETIC'],
  ['as it was chosen now', 'ATHLETIC', {bodyType: 'NORMAL'} as const, 'NORMAL'],
  ['as the form shows it, where the cloud has none', undefined, {height: 181}, 'NORMAL'],
])('the body type goes along with each change, %s', async (_what, bodyType, change, sent) => {
  const requests = fakeCloud(() => ({data: {...known, bodyType}}));
  const {result} = renderHook(() => usePutProfileBiometrics(), {wrapper});
  await act(() => result.current.send(change));
  const put = requests.find(({request}) => request.startsWith('PUT'));
  expect(JSON.parse(String(put?.body))).toEqual({...change, bodyType: sent});
});

test('a first profile is saved although there is none to be read', async () => {
  const requests = fakeCloud(({request}) => ({status: request.startsWith('GET') ? 404 : 200}));
  const {result} = renderHook(() => usePutProfileBiometrics(), {wrapper});
  // `known` has a body type, so `readBodyType` is not called and a 404 to its GET cannot stop the
  // PUT.
  await act(() => result.current.send(known as never));
  expect(requests.map(({body}) => body && JSON.parse(String(body)))).toContainEqual(known);
});

test('a late answer of before does not bring the old target back', async () => {
  let targetWeight = 80_000;
  const late: (() => void)[] = [];
  const requests = fakeCloud(async ({request}) => {
    // Built before the wait, so the held first GET still says 80,000 when it is let go, after the
    // PUT has made it 70,000.
    const answer = {data: {...known, targetWeight}};
    if (request.startsWith('PUT')) targetWeight = 70_000;
    if (requests.length === 1) await new Promise<void>(resolve => late.push(resolve));
    return answer;
  });
  const {result} = renderHook(
    () => ({
      query: useGetBiometricProfile(),
      change: usePutProfileBiometrics(),
      known: useBiometricProfile(),
    }),
    {wrapper},
  );
  await act(() => result.current.change.send({targetWeight: 70_000}));
  await act(async () => late[0]?.());
  // The check has to wait until no read is under way, or the old answer could still arrive after
  // it.
  await waitFor(() => expect(result.current.query.isFetching).toBe(false));
  expect(result.current.known.weightTarget.value).toBe(70_000);
});
