import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {useEffect} from 'react';
import {createAppStore} from '@/shared/lib/store';
import {foreground} from '@/shared/platform/foreground';
import {remoteConfig} from '@/shared/platform/remote-config';
import {DEFAULT_VALUES, type RemoteConfigKey} from './default-values';

type RemoteConfig = typeof DEFAULT_VALUES;

const delivered = createEvent<Partial<RemoteConfig>>();
const failed = createEvent();
// Over the defaults, not over what came before: a key that the operator has deleted holds no longer.
const $remoteConfig = createAppStore(DEFAULT_VALUES).on(delivered, (_, values) => ({
  ...DEFAULT_VALUES,
  ...values,
}));

const $isKnown = createAppStore(false).on([delivered, failed], () => true);

/** Whether the service has answered since the start, or can't. */
export const useIsRemoteConfigKnown = () => useUnit($isKnown);

export const useRemoteConfig = () => useUnit($remoteConfig);

/** The keys' current values, in their order. */
export const useFeatureToggle = <const Keys extends RemoteConfigKey[]>(keys: Keys) => {
  const values = useRemoteConfig();
  return keys.map(key => values[key]) as {[I in keyof Keys]: RemoteConfig[Keys[I]]};
};

/** A fetch that fails leaves the values as they were. */
export const fetchRemoteConfig = () => remoteConfig.fetch(DEFAULT_VALUES).then(delivered, () => failed());

/** Fetches at start and each time the app comes to the front. */
export const RemoteConfigConnector = () => {
  useEffect(() => {
    fetchRemoteConfig();
    return foreground.onChange(isInFront => isInFront && fetchRemoteConfig());
  }, []);
  return null;
};
