import {LockSwitch, SettingsCard, SoundSwitch, SwitchItem} from '@/widgets/settings-card';

export type CoffeeMakerSettingsProps = {
  disabled: boolean;
  isAroma: boolean;
  hasSoundNotifications: boolean;
  isBlocked: boolean;
  isAromaAvailable: boolean;
  isSoundNotificationsAvailable: boolean;
  isLockingAvailable: boolean;
  onChangeAroma: (isAroma: boolean) => void;
  onChangeNotifications: (isOn: boolean) => void;
  onChangeBlock: (isBlocked: boolean) => void;
};

export const CoffeeMakerSettings = ({disabled, ...props}: CoffeeMakerSettingsProps) => (
  <>
    {props.isAromaAvailable && (
      <SwitchItem
        title="Арома"
        subCaption="Крепкость напитка"
        icon="IconLeaf"
        iconBgColor="secondary"
        value={props.isAroma}
        disabled={disabled}
        onChange={props.onChangeAroma}
      />
    )}
    <SettingsCard>
      {props.isSoundNotificationsAvailable && (
        <SoundSwitch
          value={props.hasSoundNotifications}
          disabled={disabled}
          onChange={props.onChangeNotifications}
        />
      )}
      {props.isLockingAvailable && (
        <LockSwitch value={props.isBlocked} disabled={disabled} onChange={props.onChangeBlock} />
      )}
    </SettingsCard>
  </>
);
