import {CookingSheet} from '@/widgets/cooking-page';
import {LockSwitch, SettingsCard, SoundSwitch} from '@/widgets/settings-card';

export type MultiCookerSheetProps = {
  isReachable: boolean;
  hasSoundNotifications: boolean;
  isBlocked: boolean;
  /** It plays, or looks for a station. */
  isMultiCookerRadioEnabled: boolean;
  isMultiCookerRecipesAvailable: boolean;
  isMultiCookerRadioAvailable: boolean;
  isMultiCookerSoundNotificationsAvailable: boolean;
  isMultiCookerLockingAvailable: boolean;
  onRecipesPress: () => void;
  onRadioPress: () => void;
  onChangeNotifications: (isOn: boolean) => void;
  onChangeBlock: (isBlocked: boolean) => void;
};

/** No sheet for a multicooker that offers nothing beside cooking. */
export const MultiCookerSheet = ({isReachable, ...props}: MultiCookerSheetProps) => {
  const hasSettings = props.isMultiCookerSoundNotificationsAvailable || props.isMultiCookerLockingAvailable;
  if (!hasSettings && !props.isMultiCookerRecipesAvailable && !props.isMultiCookerRadioAvailable) return null;
  const radio = {
    title: 'Радио',
    icon: 'IconVoice',
    variant: props.isMultiCookerRadioEnabled ? 'primary' : 'secondary',
    isDisabled: !isReachable,
    onPress: props.onRadioPress,
  } as const;
  return (
    <CookingSheet
      isCookbookAvailable={props.isMultiCookerRecipesAvailable}
      onRecipesPress={props.onRecipesPress}
      buttons={props.isMultiCookerRadioAvailable ? [radio] : []}
    >
      <SettingsCard>
        {props.isMultiCookerSoundNotificationsAvailable && (
          <SoundSwitch
            value={props.hasSoundNotifications}
            disabled={!isReachable}
            onChange={props.onChangeNotifications}
          />
        )}
        {props.isMultiCookerLockingAvailable && (
          <LockSwitch value={props.isBlocked} disabled={!isReachable} onChange={props.onChangeBlock} />
        )}
      </SettingsCard>
    </CookingSheet>
  );
};
