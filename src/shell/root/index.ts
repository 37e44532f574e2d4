export {followFirstLink} from './links';
export {RootNavigatorConnector} from './root-navigator-connector';
