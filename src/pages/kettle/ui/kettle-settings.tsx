/*
 * Draws a card with up to three switches, for sound, heating with boiling and the lock, each shown
 * just when the kettle offers it.
 */
import {LockSwitch, SettingsCard, type SoundAndLock, SoundSwitch, SwitchItem} from '@/widgets/settings-card';

export type KettleSettingsProps = SoundAndLock & {
  isHeatingWithBoiling: boolean;
  isSoundNotificationsAvailable: boolean;
  isHeatingWithBoilingAvailable: boolean;
  isKettleLockingAvailable: boolean;
  /** Sound and lock can be changed all the same. */
  disabled: boolean;
  onChangeHeatingWithBoiling: (isOn: boolean) => void;
};

/**
 * Taking disabled out of the props keeps the spreads below from passing it to the sound and lock
 * switches; the boiling switch gets it explicitly.
 */
export const KettleSettings = ({disabled, ...props}: KettleSettingsProps) => (
  <SettingsCard>
    {props.isSoundNotificationsAvailable && <SoundSwitch {...props} />}
    {props.isHeatingWithBoilingAvailable && (
      <SwitchItem
        title="Подогрев с кипячением"
        icon="IconVacuumPower3"
        value={props.isHeatingWithBoiling}
        disabled={disabled}
        onChange={props.onChangeHeatingWithBoiling}
      />
    )}
    {props.isKettleLockingAvailable && <LockSwitch {...props} />}
  </SettingsCard>
);
