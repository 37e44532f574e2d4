export {MultiBakerNavigatorConnector} from './multi-baker-navigator';
