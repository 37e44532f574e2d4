import {useEffect} from 'react';
import {screen} from '@/shared/platform/screen';
import {App} from './app';
import {CrashBoundary} from './crash-boundary';

export const RootWithErrorBoundary = () => (
  <CrashBoundary>
    <Root />
  </CrashBoundary>
);

const Root = () => {
  useEffect(() => screen.hideSplash(), []);
  return <App />;
};
