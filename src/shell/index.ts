export {RootWithErrorBoundary} from './root-component';
export {start} from './start';
