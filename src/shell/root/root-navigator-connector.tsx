import {RootNavigator} from './root-navigator';
import {Services} from './services';
import {useGate} from './use-gate';

export const RootNavigatorConnector = () => {
  const gate = useGate();
  return (
    gate && (
      <>
        <RootNavigator {...gate} />
        <Services />
      </>
    )
  );
};
