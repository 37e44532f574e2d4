export {EnvironmentConnector} from './environment-connector';
