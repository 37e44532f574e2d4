import {App} from './app';
import {CrashBoundary} from './crash-boundary';

export const RootWithErrorBoundary = () => (
  <CrashBoundary>
    <App />
  </CrashBoundary>
);
