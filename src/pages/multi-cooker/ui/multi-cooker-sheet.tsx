/*
 * Shows what the multicooker offers beside cooking: recipes, the radio and switches for sound and
 * lock. Each part appears if its availability flag is set, and with none set a plain page end
 * takes the place of the sheet.
 */
import {PageEnd} from '@/shared/ui/templates';
import {CookingSheet} from '@/widgets/cooking-page';
import {LockSwitch, SettingsCard, type SoundAndLock, SoundSwitch} from '@/widgets/settings-card';

export type MultiCookerSheetProps = SoundAndLock & {
  /**
   * When false, the radio button and both switches are disabled; recipes do not depend on it.
   */
  isReachable: boolean;
  /** It plays, or looks for a station. */
  isMultiCookerRadioEnabled: boolean;
  isMultiCookerRecipesAvailable: boolean;
  isMultiCookerRadioAvailable: boolean;
  isMultiCookerSoundNotificationsAvailable: boolean;
  isMultiCookerLockingAvailable: boolean;
  onRecipesPress: () => void;
  onRadioPress: () => void;
};

/** No sheet for a multicooker that offers nothing beside cooking. */
export const MultiCookerSheet = ({isReachable, ...props}: MultiCookerSheetProps) => {
  // Either switch is enough to call for a sheet, even without recipes or radio.
  const hasSettings = props.isMultiCookerSoundNotificationsAvailable || props.isMultiCookerLockingAvailable;
  if (!hasSettings && !props.isMultiCookerRecipesAvailable && !props.isMultiCookerRadioAvailable)
    return <PageEnd />;
  // The const assertion keeps the icon and variant as literal types instead of widening them to
  // string.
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
        {props.isMultiCookerSoundNotificationsAvailable && <SoundSwitch {...props} disabled={!isReachable} />}
        {props.isMultiCookerLockingAvailable && <LockSwitch {...props} disabled={!isReachable} />}
      </SettingsCard>
    </CookingSheet>
  );
};
