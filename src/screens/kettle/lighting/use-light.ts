/*
 * Joins one kettle light to its page: it takes the device's link, runs the lighting reducer
 * through useAppliance and returns values and handlers as the page's props. The name picks the
 * entry of lightReadings and also goes into the traits, so the reads and the reducer mean the same
 * light. Changes leave through tell as messages, and the page shows what state.light.shown then
 * holds.
 */
import {useAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {useKettleParameters} from '@/entities/kettle';
import {
  initialLighting,
  type LightName,
  lightReadings,
  PICKER_COLORS,
  reduceLighting,
} from '@/entities/kettle-lighting';
import {useLink} from '@/entities/link';

/** One of a kettle's lights over the connection of its control page, as the lighting pages show it. */
export const useLight = (name: LightName, {device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const traits = {name, ...useKettleParameters(device)};
  const {reads, read} = lightReadings[name];
  const {state, tell, onRetry} = useAppliance({
    link,
    initial: initialLighting,
    reduce: reduceLighting,
    traits,
    reads,
    // The parameter shadows the outer link, so the read uses the one that useAppliance hands over,
    // while the traits are bound here.
    read: link => read(link, traits),
    rhythm: 'once',
  });
  const {isOn, startColor, endColor, brightness, changeTime} = state.light.shown;
  return {
    isLoading: state.isLoading,
    onRetry,
    isLightingUnavailable: state.isBusy,
    isLightingOn: isOn,
    transitionSpeed: changeTime,
    colors: PICKER_COLORS,
    ...{startColor, endColor, brightness},
    onChangeLighting: (isOn: boolean) => tell({type: 'switch', isOn}),
    // A paint message carries just the field that changed, so a new start colour says nothing of
    // the end colour or the brightness.
    onChangeStartColor: (startColor: string) => tell({type: 'paint', change: {startColor}}),
    onChangeEndColor: (endColor: string) => tell({type: 'paint', change: {endColor}}),
    onBrightnessChange: (brightness: number) => tell({type: 'paint', change: {brightness}}),
    onTransitionSpeedChange: (seconds: number) => tell({type: 'setChangeTime', seconds}),
  };
};
