export {SettingsNavigatorConnector} from './settings-navigator';
