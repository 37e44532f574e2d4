export {DEFAULT_VALUES, type RemoteConfigKey} from './default-values';
export {fetchRemoteConfig, RemoteConfigConnector, useFeatureToggle, useRemoteConfig} from './remote-config';
