import {nameOfCode, type Step} from '@/entities/appliance';
import {STOP_LIGHT} from '@/entities/kettle';
import type {Reply} from '@/shared/ble';
import {getPropNumber} from '@/shared/lib/props';
import {type LightName, lights} from './lights';
import {type ColourScheme, schemeValues} from './scheme';
import type {Lighting, LightingModel} from './types';

/** The water's temperature that a night light is started with, should the kettle have none. */
const TEMPERATURE_DEFAULT = 90;

type Switch = (isOn: boolean, lighting: Lighting, model: LightingModel) => Step[];

/** The boil light is only a palette; the night light is a program as well. */
export const switchSteps: Record<LightName, Switch> = {
  boil: (isOn, _lighting, model) => [switchPalette(isOn, model)],

  night: (isOn, {water}, model) => [
    // Somebody may have begun to boil water by hand since the page was read.
    {send: 'GetFullProgram', needs: kettle => !programOf(kettle, model).isBusy},
    ...(isOn ? startLight(water, model) : [switchPalette(false, model), STOP_LIGHT]),
  ],
};

const startLight = ({temperature, boilingDuration}: Lighting['water'], model: LightingModel): Step[] => {
  const values = {
    program: model.kettleProgramMap.LIGHT,
    paletteID: paletteOf(model),
    temperature: temperature || TEMPERATURE_DEFAULT,
    boilingDuration,
  };
  return [{send: 'SetFullProgram', values, needs: 'success'}, switchPalette(true, model), {send: 'Start'}];
};

/** Whether the night light is what the kettle is doing, or there is a program to finish first. */
export const programOf = (kettle: Partial<Reply>, {kettleStateMap, kettleProgramMap}: LightingModel) => {
  const isIdle = nameOfCode(kettleStateMap, getPropNumber(kettle, 'state')) === 'STANDBY';
  const isLight = nameOfCode(kettleProgramMap, getPropNumber(kettle, 'program')) === 'LIGHT';
  return {isOn: !isIdle && isLight, isBusy: !isIdle && !isLight};
};

export const paintSteps = (scheme: ColourScheme, model: LightingModel): Step[] => [
  {
    send: 'SetColorScheme',
    values: {paletteID: paletteOf(model), ...schemeValues(scheme, lights[model.name].stops)},
    needs: 'noError',
  },
  {send: 'SavePalette', needs: 'success'},
];

// The command has two fields of one name: the second is called with a 1 behind it.
const switchPalette = (isOn: boolean, model: LightingModel): Step => ({
  send: 'SetPalette',
  values: {paletteID: paletteOf(model), paletteID1: paletteOf(model), state: isOn},
  needs: 'noError',
});

export const paletteOf = ({name, kettlePaletteIDMap}: LightingModel) =>
  kettlePaletteIDMap[lights[name].palette];
