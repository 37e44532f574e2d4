import {LockSwitch, SettingsCard, SoundSwitch, SwitchItem} from '@/widgets/settings-card';

export type OvenSettingsProps = {
  disabled: boolean;
  hasSoundNotifications: boolean;
  isAutoLight: boolean;
  isBlocked: boolean;
  isOvenLightAvailable: boolean;
  onChangeNotifications: (isOn: boolean) => void;
  onChangeAutoLight: (isOn: boolean) => void;
  onChangeBlock: (isBlocked: boolean) => void;
};

export const OvenSettings = ({disabled, ...props}: OvenSettingsProps) => (
  <SettingsCard>
    <SoundSwitch
      value={props.hasSoundNotifications}
      disabled={disabled}
      onChange={props.onChangeNotifications}
    />
    {props.isOvenLightAvailable && (
      <SwitchItem
        title="Автоматическая подсветка"
        icon="IconLightOn"
        value={props.isAutoLight}
        disabled={disabled}
        onChange={props.onChangeAutoLight}
      />
    )}
    <LockSwitch value={props.isBlocked} disabled={disabled} onChange={props.onChangeBlock} />
  </SettingsCard>
);
