export {AuthNavigatorConnector} from './auth-navigator';
