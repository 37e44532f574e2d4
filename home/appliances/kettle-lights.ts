/*
 * Keeps the lights of a kettle: which palettes are on, their colour schemes and the time between
 * changes of the night light. The commands in obey read and write the same record that is handed
 * out as lights, so whoever holds it sees what a phone has set.
 */
import type {Values} from '../cloud/catalogue/layout';

const scheme = (paletteID: number, stops: number[]): Values => ({
  paletteID,
  startPercent: stops[0] ?? 0,
  middlePercent: stops[1] ?? 0,
  endPercent: stops[2] ?? 0,
  ...{startBrightness: 255, middleBrightness: 255, endBrightness: 255},
  ...{'startColor.colorRed': 0, 'startColor.colorGreen': 0, 'startColor.colorBlue': 255},
  ...{'middleColor.colorRed': 0, 'middleColor.colorGreen': 255, 'middleColor.colorBlue': 0},
  ...{'endColor.colorRed': 255, 'endColor.colorGreen': 0, 'endColor.colorBlue': 0},
});

/** The palettes of a kettle, by their numbers. What is set must be saved to last. */
export const createKettleLights = () => {
  const lights = {
    isOn: {0: 1, 1: 0} as Record<number, number>,
    schemes: [scheme(0, [35, 70, 100]), scheme(1, [0, 50, 100])],
    saved: 0,
    timeSeconds: 60,
  };
  const obey = {
    // A palette that it doesn't know counts as off.
    GetPalettes: ({paletteID}: Values) => ({state: lights.isOn[Number(paletteID)] ?? 0}),
    SetPalette: ({paletteID, state}: Values) => {
      lights.isOn[Number(paletteID)] = Number(state);
      return undefined;
    },
    GetColorScheme: ({paletteID}: Values) => lights.schemes[Number(paletteID)],
    // Replaces the scheme as a whole, under the number that the values carry, so they must be
    // complete. It is read back at once, saved or not.
    SetColorScheme: (values: Values) => {
      lights.schemes[Number(values.paletteID)] = values;
      return undefined;
    },
    // Saving only counts up, which shows whether a save has followed a setting.
    SavePalette: () => {
      lights.saved += 1;
      return undefined;
    },
    GetNightLightChangeTime: () => ({timeSeconds: lights.timeSeconds}),
    SetNightLightChangeTime: ({timeSeconds}: Values) => {
      lights.timeSeconds = Number(timeSeconds);
      return undefined;
    },
  };
  return {lights, obey};
};
