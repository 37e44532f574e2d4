export {LockSwitch, SettingsCard, type SoundAndLock, SoundSwitch} from './settings-card';
export {SwitchItem} from './switch-item';
