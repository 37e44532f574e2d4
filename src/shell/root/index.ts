export {setBackgroundDynamicLink} from './links';
export {RootNavigatorConnector} from './root-navigator-connector';
