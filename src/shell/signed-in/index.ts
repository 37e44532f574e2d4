export {ProtectedNavigatorConnector} from './protected-navigator-connector';
