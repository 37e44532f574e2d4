export {MainHeaderConnector, type MainHeaderConnectorProps} from './main-header-connector';
