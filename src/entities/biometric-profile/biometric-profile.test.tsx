import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {biometricProfileModel, useBiometricProfile, useGetBiometricProfile} from '.';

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
  biometricProfileModel.updatePartial({...known, birthDate: new Date()} as never);
  fakeCloud(() => ({data}));
  const {result} = renderHook(() => [useGetBiometricProfile().isSuccess, useBiometricProfile()], {wrapper});
  await waitFor(() => expect(result.current[0]).toBe(true));
  expect(result.current[1]).toMatchObject(profile);
});
