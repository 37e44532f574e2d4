export {getSettingsButtons, type SettingsButton} from './ui/setting-buttons';
export {Settings} from './ui/settings';
