export {ScalesNavigatorConnector} from './scales-navigator';
