import type {Step} from '@/entities/appliance';
import {STOP_LIGHT} from '@/entities/kettle';
import type {Lighting, LightingModel} from './lighting';
import {type LightName, lights} from './lights';
import {type ColourScheme, schemeValues} from './scheme';

/** The water's temperature that a night light is started with, should the kettle have none. */
const TEMPERATURE_DEFAULT = 90;

type Switch = (isOn: boolean, lighting: Lighting, model: LightingModel) => Step[];

/** The boil light is only a palette; the night light is a program as well. */
export const switchSteps: Record<LightName, Switch> = {
  boil: (isOn, _lighting, model) => [switchPalette(isOn, model)],

  night: (isOn, {water}, model) =>
    isOn
      ? [
          {
            send: 'SetFullProgram',
            values: {
              program: model.kettleProgramMap.LIGHT,
              paletteID: paletteOf(model),
              temperature: water.temperature || TEMPERATURE_DEFAULT,
              boilingDuration: water.boilingDuration,
            },
            needs: 'success',
          },
          switchPalette(true, model),
          {send: 'Start'},
        ]
      : [switchPalette(false, model), STOP_LIGHT],
};

export const paintSteps = (scheme: ColourScheme, model: LightingModel): Step[] => [
  {
    send: 'SetColorScheme',
    values: {paletteID: paletteOf(model), ...schemeValues(scheme, lights[model.name].stops)},
    needs: 'noError',
  },
  {send: 'SavePalette', needs: 'success'},
];

// The catalogue has two fields of one name.
const switchPalette = (isOn: boolean, model: LightingModel): Step => ({
  send: 'SetPalette',
  values: {paletteID: paletteOf(model), paletteID1: paletteOf(model), state: isOn},
  needs: 'noError',
});

export const paletteOf = ({name, kettlePaletteIDMap}: LightingModel) =>
  kettlePaletteIDMap[lights[name].palette];
