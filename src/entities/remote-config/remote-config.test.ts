/*
 * Runs two fetches in a row against a mocked service and watches one flag through the hook.
 */
import {act, renderHook} from '@testing-library/react-native';
import {remoteConfig} from '@/shared/platform/remote-config';
import {fetchRemoteConfig, useFeatureToggle} from '.';

test('a flag that the operator deletes falls back, so that the maintenance ends', async () => {
  const {result} = renderHook(() => useFeatureToggle(['is_app_available']));
  const deliver = (values: object) => {
    // Mocked for one call only, so each delivery brings its own set of values.
    jest.spyOn(remoteConfig, 'fetch').mockResolvedValueOnce(values);
    return act(fetchRemoteConfig);
  };
  await deliver({is_app_available: false});
  expect(result.current).toEqual([false]);
  await deliver({});
  expect(result.current).toEqual([true]);
});
