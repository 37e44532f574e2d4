export {RootWithErrorBoundary} from './root-with-error-boundary';
export {start} from './start';
