import {RootNavigator} from './root-navigator';
import {useRootAppState} from './use-root-app-state';

export const RootNavigatorConnector = () => {
  const appState = useRootAppState();
  return appState && <RootNavigator appState={appState} />;
};
