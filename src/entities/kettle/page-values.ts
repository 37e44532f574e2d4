/*
 * Flattens the kettle's state and traits into the values its page draws, without changing either.
 * The figures kept for the kettle become those of the page here: 0 degrees is shown as 100, and a
 * boil time as its distance from the neutral one.
 */
import type {Kettle, KettleTraits} from './kettle';
import {kettleKinds} from './kinds';
import {boils} from './steps';

/** What the page shows of a kettle. */
export const kettlePageValues = (kettle: Kettle, traits: KettleTraits) => {
  const {kind, presets, isHeatingWithBoiling} = traits;
  // A choice that waits behind a start or stop is shown before it is sent.
  const settings = kettle.underWay?.next ?? kettle.settings.shown;
  const {temperature, boilTime, presetId} = settings;
  const {lowestTemperature, neutralBoilTime, boilsFirst, viaCloud} = kettleKinds[kind];
  // For a usual kettle, a boil time of 130 gives a hardness of 130 - 128 = 2.
  return {
    status: kettle.status,
    isLoading: kettle.isLoading,
    isStarting: kettle.underWay?.order === 'start',
    currentTemperature: kettle.currentTemperature,
    selectedTemperature: temperature || 100,
    minSelectedTemperature: lowestTemperature,
    presets: presets.filter(({isHidden}) => !isHidden),
    activePresetId: presetId,
    waterHardness: boilTime - neutralBoilTime,
    hasSoundNotifications: kettle.isSound,
    isBlocked: kettle.isBlocked,
    isHeatingWithBoiling,
    isHeatingWithBoilingAvailable: boilsFirst && temperature !== 0,
    isWiFiDevice: viaCloud !== undefined,
    // Water that does not boil has no boil time.
    isKettleWaterHardnessDisabled: !boils(settings, traits),
  };
};
