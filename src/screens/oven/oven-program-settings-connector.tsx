/*
 * Keeps the settings page and the oven in step while a program is being set. `createOvenSettings`
 * makes the starting state, `useAppliance` reads the oven and passes the page's events through
 * `reduceOvenSettings`, and the page draws what `state.program.shown` holds. Each control tells
 * one event, with picker values turned into numbers first. The submit button therefore has nothing
 * left to send and just goes to the top.
 */
import {useEffect, useState} from 'react';
import {useAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {
  createOvenSettings,
  getProductIdByProgramId,
  readOven,
  reduceOvenSettings,
  useOven,
  useOvenFunctions,
  useOvenParameters,
  workedMinutes,
} from '@/entities/oven';
import {OvenProgramSettings} from '@/pages/oven-program-settings';
import {isConnecting} from '@/shared/ble';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {tellToTryLater} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {useCloseItem} from '@/shared/ui/stack';
import {ApplianceSkeleton} from '@/shared/ui/templates';
import {useWayBackWhenLost} from '@/widgets/device-screen';

type Props = {device: LocalDevice; isChangeMode?: boolean};

/** Shows the program that the oven has, and sends each change at once. */
export const OvenProgramSettingsConnector = ({device, isChangeMode = false}: Props) => {
  const {currentPreset, currentProgram, updateProgram} = useOven(device);
  const codes = useOvenParameters(device);
  // The initialiser runs on the first render alone, so a `currentProgram` that `updateProgram`
  // changes later does not make a new starting state.
  const [initial] = useState(() => createOvenSettings(currentProgram, isChangeMode));
  const link = useLink(device);
  const {state, tell} = useAppliance({
    link,
    initial,
    reduce: reduceOvenSettings,
    traits: {...codes, carrier: link.carrier, can: link.can},
    remember: updateProgram,
    reads: ['GetFullProgram', 'GetCookingTime'],
    read: link => readOven(link, codes),
    rhythm: 'always',
  });
  const {isOvenConvectionAvailable} = useOvenFunctions(device);
  const {toTop} = useMove();
  useTrackScreenView({screenClass: 'devices', screen: 'ovenProgramSettings'});
  useCloseItem(isChangeMode);
  useWayBackWhenLost(device);
  const {isOver, isRefused} = state;
  // The message and the move are side effects and may not run during a render. A refusal brings
  // both, while `isOver` alone leads to the top without a word.
  useEffect(() => {
    if (isRefused) tellToTryLater();
    if (isRefused || isOver) toTop();
  }, [isRefused, isOver, toTop]);

  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (isConnecting(link)) return <ApplianceSkeleton />;
  // These two are taken out of the spread because the page wants them in another form: the
  // product's id as a string, and the time as separate hours and minutes.
  const {programId, cookingTime, ...settings} = state.program.shown;
  // One product leaves nothing to choose, so the page gets an empty list for it, as it does when
  // there is no preset. Two products are passed on as they are.
  const products = currentPreset?.products ?? [];
  // The `unavailable…` flags are negated, so without a current preset the temperature, time, heat
  // type and grill settings all count as available.
  return (
    <OvenProgramSettings
      {...settings}
      productsList={products.length > 1 ? products : []}
      productId={String(getProductIdByProgramId(programId, currentPreset))}
      cookingTimeHours={cookingTime.hours}
      cookingTimeMinutes={cookingTime.minutes}
      workingTime={workedMinutes(state)}
      isTemperatureSettingAvailable={!currentPreset?.unavailableTemperatureSetting}
      isTimeSettingAvailable={!currentPreset?.unavailableTimeSetting}
      isHeatTypeSettingAvailable={!currentPreset?.unavailableHeatTypeSetting}
      isGrillSettingAvailable={!currentPreset?.unavailableGrillSetting}
      isConvectionAvailable={isOvenConvectionAvailable}
      isAutoHeatingSettingAvailable={link.can('SetisHeating')}
      isChangeMode={isChangeMode}
      onSetProgram={({program}) => tell({type: 'setProduct', program})}
      onChangeTemperature={({value}) => tell({type: 'setTemperature', temperature: Number(value)})}
      onChangeCookingTime={({value}) => tell({type: 'setCookingTime', minutes: Number(value)})}
      onChangeHeatType={heatType => tell({type: 'setHeatType', heatType})}
      onChangeGrill={isOn => tell({type: 'flip', name: 'isGrill', isOn})}
      onChangeConvection={isOn => tell({type: 'flip', name: 'isConvection', isOn})}
      onChangeAutoHeating={isOn => tell({type: 'flip', name: 'isAutoHeating', isOn})}
      onSubmit={toTop}
    />
  );
};
