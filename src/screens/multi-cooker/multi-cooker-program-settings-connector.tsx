/*
 * Edits the settings of one multicooker program and either orders them or only stores them. submit
 * passes the form through toldSettings; with a ready link or in change mode the order goes out and
 * keep stores the settings in onDone, otherwise keep runs at once and nothing is sent. Over the
 * cloud, the state that is read also decides whether the temperature can be set.
 */
import {useState} from 'react';
import {useOrder} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {
  createTimePickerItems,
  type MultiCookerPreset,
  type ProgramSettings,
  settingsSteps,
  toldSettings,
  useMultiCooker,
} from '@/entities/multi-cooker';
import {useGetState} from '@/entities/wifi-commands';
import {MultiCookerProgramSettings} from '@/pages/multi-cooker-program-settings';
import {apiErrorGuard} from '@/shared/api';
import {getTemperatureItem, getTemperatureList, getTimeItem} from '@/shared/lib/picker-lists';
import {joinTime, splitTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {useTrackOrder} from './use-track-order';

type Props = {device: LocalDevice; isChangeMode?: boolean; currentCookingTime?: number};

/**
 * The type of settings is taken from the third parameter of settingsSteps, so a change there is
 * checked here too.
 */
type Order = {preset: MultiCookerPreset; settings: Parameters<typeof settingsSteps>[2]};

const temperatureList = getTemperatureList();

export const MultiCookerProgramSettingsConnector = ({device, isChangeMode = false, ...route}: Props) => {
  const link = useLink(device);
  const isViaCloud = link.carrier === 'cloud';
  const {currentPreset, currentProgram, updateProgram} = useMultiCooker(device);
  // A stop that is obeyed only now forgets the program, which can still be set anew.
  const [opened] = useState(currentPreset);
  // The preset of the first render wins for as long as the page is mounted; the live one counts
  // only if there was none at opening.
  const preset = opened ?? currentPreset;
  const {cookingTime, temperature, product, withHeating} = currentProgram;
  const {toTop} = useMove();
  useTrackOrder('multicookerProgramSettings', link);
  // While it cooks, the cloud takes a temperature also for a program that has its own.
  const {data} = useGetState({userDeviceId: device.id, enabled: isViaCloud, onError: apiErrorGuard()});
  // Until data has come, or with another carrier, this is false and the preset's own flag decides
  // on the temperature.
  const isCooking = isViaCloud && data?.data.workMode === 'COOKING';
  const available = {
    availableTemperatureSetting: isCooking || !preset?.unavailableTemperatureSetting,
    availableAutoHeating: !preset?.unavailableAutoHeating,
  };

  const keep = ({preset: {id: programId}, settings}: Order) => {
    const {temperature, cookingTime: cookTime, isHeating: withHeating, product} = settings;
    // The store has other names: cookingTime goes in as cookTime and isHeating as withHeating.
    // Over the cloud the spread of false adds no keys, so the program's id and product are left
    // alone.
    updateProgram({temperature, cookTime, withHeating, ...(!isViaCloud && {programId, product})});
  };
  const {order, isUnderWay} = useOrder({
    link,
    steps: async ({preset, settings}: Order, link) => settingsSteps(device.model, preset, settings, link),
    onDone: keep,
  });

  const submit = (chosen: ProgramSettings) => {
    if (!preset) return toTop();
    const settings = toldSettings(chosen, available, link);
    // Out of reach, it is told with the next program; the one that it cooks is as it was.
    if (link.state === 'ready' || isChangeMode) return order({preset, settings}, toTop);
    keep({preset, settings});
    toTop();
  };

  // A single product leaves nothing to choose, so the page gets a list only from two products on.
  const products = preset?.products ?? [];
  // The time left, when the route brings one, goes before the stored time: 95 becomes 1 hour 35
  // minutes. With || a time of 0 also falls back to the stored one.
  const {hours, minutes} = splitTime(route.currentCookingTime || joinTime(cookingTime));
  return (
    <MultiCookerProgramSettings
      productsList={products.length > 1 ? products : []}
      cookingTimeList={createTimePickerItems(preset?.adjustmentRange ?? [])}
      adjustmentRange={isViaCloud ? (preset?.adjustmentRange ?? []) : undefined}
      temperatureList={temperatureList}
      defaultProductId={String(product)}
      defaultTemperature={getTemperatureItem(temperature)}
      defaultCookingTime={getTimeItem(hours, minutes)}
      defaultAutoHeating={withHeating}
      {...available}
      isChangeMode={isChangeMode}
      isLoading={isUnderWay}
      onSubmit={submit}
    />
  );
};
