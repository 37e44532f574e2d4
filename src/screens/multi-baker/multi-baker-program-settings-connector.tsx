/*
 * Shows the current multi-baker program and writes each change back through updateProgram as it is
 * made. There is no draft, so submitting only leaves the page with toTop and has nothing to save.
 */
import type {LocalDevice} from '@/entities/device';
import {useMultiBaker} from '@/entities/multi-baker';
import {MultiBakerProgramSettings} from '@/pages/multi-baker-program-settings';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {splitTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {useCloseItem} from '@/shared/ui/stack';

type Props = {device: LocalDevice; isChangeMode?: boolean};

/** What is set here counts from the next start. */
export const MultiBakerProgramSettingsConnector = ({device, isChangeMode = false}: Props) => {
  // A missing preset blocks nothing: each unavailable flag then reads as undefined, so time, auto
  // heating and preheating all count as available. A picked time arrives as one value, which
  // Number and splitTime turn into the stored form.
  const {currentPreset, currentProgram, updateProgram} = useMultiBaker(device);
  const {cookingTime, isAutoHeating, isPreHeat} = currentProgram;
  const {toTop} = useMove();
  useCloseItem(isChangeMode);
  useTrackScreenView({screenClass: 'devices', screen: 'multibakerProgramSettings'});
  return (
    <MultiBakerProgramSettings
      cookingTimeHours={cookingTime.hours}
      cookingTimeMinutes={cookingTime.minutes}
      isAutoHeating={isAutoHeating}
      isPreHeat={isPreHeat}
      isTimeSettingAvailable={!currentPreset?.unavailableTimeSetting}
      isAutoHeatingAvailable={!currentPreset?.unavailableAutoHeating}
      isPreHeatAvailable={!currentPreset?.unavailablePreHeat}
      onChangeCookingTime={({value}) => updateProgram({cookTime: splitTime(Number(value))})}
      onChangeAutoHeating={isAutoHeating => updateProgram({isAutoHeating})}
      onChangePreHeat={isPreHeat => updateProgram({isPreHeat})}
      onSubmit={toTop}
    />
  );
};
