export {DEFAULT_VALUES} from './default-values';
export {fetchRemoteConfig, RemoteConfigConnector, useFeatureToggle, useRemoteConfig} from './remote-config';
