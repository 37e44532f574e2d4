import {LockSwitch, SettingsCard, SoundSwitch, SwitchItem} from '@/widgets/settings-card';

export type KettleSettingsProps = {
  hasSoundNotifications: boolean;
  isHeatingWithBoiling: boolean;
  isBlocked: boolean;
  isSoundNotificationsAvailable: boolean;
  isHeatingWithBoilingAvailable: boolean;
  isKettleLockingAvailable: boolean;
  /** Sound and lock can be changed all the same. */
  disabled: boolean;
  onChangeNotifications: (isOn: boolean) => void;
  onChangeHeatingWithBoiling: (isOn: boolean) => void;
  onChangeBlock: (isBlocked: boolean) => void;
};

export const KettleSettings = (props: KettleSettingsProps) => (
  <SettingsCard>
    {props.isSoundNotificationsAvailable && (
      <SoundSwitch value={props.hasSoundNotifications} onChange={props.onChangeNotifications} />
    )}
    {props.isHeatingWithBoilingAvailable && (
      <SwitchItem
        title="Подогрев с кипячением"
        icon="IconVacuumPower3"
        value={props.isHeatingWithBoiling}
        disabled={props.disabled}
        onChange={props.onChangeHeatingWithBoiling}
      />
    )}
    {props.isKettleLockingAvailable && <LockSwitch value={props.isBlocked} onChange={props.onChangeBlock} />}
  </SettingsCard>
);
