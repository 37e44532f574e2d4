import {RootNavigator} from './root-navigator';
import {useGate} from './use-gate';

export const RootNavigatorConnector = () => {
  const appState = useGate();
  return appState && <RootNavigator appState={appState} />;
};
