/*
 * Lays out the oven's sound, auto light and lock switches in one card. The light switch appears
 * only when the oven light is available; the sound and lock switches are handed all the props
 * unpicked.
 */
import {LockSwitch, SettingsCard, type SoundAndLock, SoundSwitch, SwitchItem} from '@/widgets/settings-card';

export type OvenSettingsProps = SoundAndLock & {
  disabled: boolean;
  isAutoLight: boolean;
  isOvenLightAvailable: boolean;
  onChangeAutoLight: (isOn: boolean) => void;
};

export const OvenSettings = (props: OvenSettingsProps) => (
  <SettingsCard>
    <SoundSwitch {...props} />
    {props.isOvenLightAvailable && (
      <SwitchItem
        title="Автоматическая подсветка"
        icon="IconLightOn"
        value={props.isAutoLight}
        disabled={props.disabled}
        onChange={props.onChangeAutoLight}
      />
    )}
    <LockSwitch {...props} />
  </SettingsCard>
);
