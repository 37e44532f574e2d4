import {LockSwitch, SettingsCard, type SoundAndLock, SoundSwitch, SwitchItem} from '@/widgets/settings-card';

export type CoffeeMakerSettingsProps = SoundAndLock & {
  disabled: boolean;
  isAroma: boolean;
  isAromaAvailable: boolean;
  isSoundNotificationsAvailable: boolean;
  isLockingAvailable: boolean;
  onChangeAroma: (isAroma: boolean) => void;
};

export const CoffeeMakerSettings = (props: CoffeeMakerSettingsProps) => (
  <>
    {props.isAromaAvailable && (
      <SwitchItem
        title="Арома"
        subCaption="Крепкость напитка"
        icon="IconLeaf"
        iconBgColor="secondary"
        value={props.isAroma}
        disabled={props.disabled}
        onChange={props.onChangeAroma}
      />
    )}
    <SettingsCard>
      {props.isSoundNotificationsAvailable && <SoundSwitch {...props} />}
      {props.isLockingAvailable && <LockSwitch {...props} />}
    </SettingsCard>
  </>
);
