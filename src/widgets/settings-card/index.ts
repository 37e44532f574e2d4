export {LockSwitch, SettingsCard, SoundSwitch} from './settings-card';
export {SwitchItem} from './switch-item';
