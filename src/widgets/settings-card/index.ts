export {LockSwitch, SettingsCard, SoundSwitch} from './settings-card';
export {SwitchItem, type SwitchItemProps} from './switch-item';
