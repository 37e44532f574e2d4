import {nameOfCode, type Step} from '@/entities/appliance';
import {STOP_LIGHT} from '@/entities/kettle';
import type {Reply} from '@/shared/ble';
import {getPropNumber} from '@/shared/lib/props';
import {type LightName, lights} from './lights';
import {type ColourScheme, schemeValues} from './scheme';
import type {Lighting, LightingTraits} from './types';

/** The water's temperature that a night light is started with, should the kettle have none. */
const TEMPERATURE_DEFAULT = 90;

type Switch = (isOn: boolean, lighting: Lighting, traits: LightingTraits) => Step[];

/** The boil light is only a palette; the night light is a program as well. */
export const switchSteps: Record<LightName, Switch> = {
  boil: (isOn, _lighting, traits) => [switchPalette(isOn, traits)],

  night: (isOn, {water}, traits) => [
    // Somebody may have begun to boil water by hand since the page was read.
    {send: 'GetFullProgram', needs: kettle => !programOf(kettle, traits).isBusy},
    ...(isOn ? startLight(water, traits) : [switchPalette(false, traits), STOP_LIGHT]),
  ],
};

const startLight = ({temperature, boilingDuration}: Lighting['water'], traits: LightingTraits): Step[] => {
  const values = {
    program: traits.kettleProgramMap.LIGHT,
    paletteID: paletteOf(traits),
    temperature: temperature || TEMPERATURE_DEFAULT,
    boilingDuration,
  };
  return [{send: 'SetFullProgram', values, needs: 'success'}, switchPalette(true, traits), {send: 'Start'}];
};

/** Whether the night light is what the kettle is doing, or there is a program to finish first. */
export const programOf = (kettle: Partial<Reply>, {kettleStateMap, kettleProgramMap}: LightingTraits) => {
  const isIdle = nameOfCode(kettleStateMap, getPropNumber(kettle, 'state')) === 'STANDBY';
  const isLight = nameOfCode(kettleProgramMap, getPropNumber(kettle, 'program')) === 'LIGHT';
  return {isOn: !isIdle && isLight, isBusy: !isIdle && !isLight};
};

export const paintSteps = (scheme: ColourScheme, traits: LightingTraits): Step[] => [
  {
    send: 'SetColorScheme',
    values: {paletteID: paletteOf(traits), ...schemeValues(scheme, lights[traits.name].stops)},
    needs: 'noError',
  },
  {send: 'SavePalette', needs: 'success'},
];

// The command has two fields of one name: the second is called with a 1 behind it.
const switchPalette = (isOn: boolean, traits: LightingTraits): Step => ({
  send: 'SetPalette',
  values: {paletteID: paletteOf(traits), paletteID1: paletteOf(traits), state: isOn},
  needs: 'noError',
});

export const paletteOf = ({name, kettlePaletteIDMap}: LightingTraits) =>
  kettlePaletteIDMap[lights[name].palette];
