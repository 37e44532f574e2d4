export {DEFAULT_VALUES} from './default-values';
export {
  fetchRemoteConfig,
  RemoteConfigConnector,
  useFeatureToggle,
  useIsRemoteConfigKnown,
  useRemoteConfig,
} from './remote-config';
