import type {Link} from '@/entities/link';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import type {LightName} from './lights';
import {readScheme} from './scheme';
import {paletteOf, programOf} from './steps';
import type {Light, Lighting, LightingModel} from './types';

export type LightingReading = {light: Partial<Light>} & Partial<Pick<Lighting, 'isBusy' | 'water'>>;

type Reads = {
  /** The commands that a reading takes: a model that lacks one can't be read. */
  reads: string[];
  read: (link: Link, model: LightingModel) => Promise<LightingReading | null>;
};

/** Each reading asks one thing after the other. Where one answer is missing, there is no reading. */
export const lightReadings: Record<LightName, Reads> = {
  boil: {
    reads: ['GetPalettes', 'GetColorScheme'],
    read: async (link, model) => {
      const palette = await link.send('GetPalettes', {paletteID: paletteOf(model)});
      const scheme = palette && (await askScheme(link, model));
      return scheme && {light: {...scheme, isOn: getPropBoolean(palette, 'state', false)}};
    },
  },

  night: {
    reads: ['GetFullProgram', 'GetColorScheme', 'GetNightLightChangeTime'],
    read: async (link, model) => {
      const kettle = await link.send('GetFullProgram');
      const scheme = kettle && (await askScheme(link, model));
      const change = scheme && (await link.send('GetNightLightChangeTime'));
      if (!change) return null;
      const {isOn, isBusy} = programOf(kettle, model);
      return {
        light: {...scheme, isOn, changeTime: getPropNumber(change, 'timeSeconds', 30)},
        isBusy,
        water: {
          temperature: getPropNumber(kettle, 'temperature', 0),
          boilingDuration: getPropNumber(kettle, 'boilingDuration', 128),
        },
      };
    },
  },
};

const askScheme = async (link: Link, model: LightingModel) => {
  const reply = await link.send('GetColorScheme', {paletteID: paletteOf(model)});
  return reply && readScheme(reply);
};
