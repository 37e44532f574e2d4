/*
 * Asks a kettle over a link what one of its lights shows, and builds a partial lighting state from
 * the answers. The boil light comes from its palette's switch and colours, the night light from
 * the kettle's program, colours and change time. Questions go out in turn, and both lights share
 * the one about colours, whose palette follows from the name in the traits.
 */
import type {Link} from '@/entities/link';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import type {LightName} from './lights';
import {readScheme} from './scheme';
import {paletteOf, programOf} from './steps';
import type {Light, Lighting, LightingTraits} from './types';

export type LightingReading = {light: Partial<Light>} & Partial<Pick<Lighting, 'isBusy' | 'water'>>;

type Reads = {
  /** The commands that a reading takes: a model that lacks one can't be read. */
  reads: string[];
  read: (link: Link, traits: LightingTraits) => Promise<LightingReading | null>;
};

/** Each reading asks one thing after the other. Where one answer is missing, there is no reading. */
export const lightReadings: Record<LightName, Reads> = {
  boil: {
    reads: ['GetPalettes', 'GetColorScheme'],
    read: async (link, traits) => {
      const palette = await link.send('GetPalettes', {paletteID: paletteOf(traits)});
      const scheme = palette && (await askScheme(link, traits));
      return scheme && {light: {...scheme, isOn: getPropBoolean(palette, 'state', false)}};
    },
  },

  night: {
    reads: ['GetFullProgram', 'GetColorScheme', 'GetNightLightChangeTime'],
    read: async (link, traits) => {
      const kettle = await link.send('GetFullProgram');
      const scheme = kettle && (await askScheme(link, traits));
      const change = scheme && (await link.send('GetNightLightChangeTime'));
      if (!change) return null;
      // An idle kettle that still names LIGHT reads as off, since STANDBY rules out both flags.
      const {isOn, isBusy} = programOf(kettle, traits);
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

const askScheme = async (link: Link, traits: LightingTraits) => {
  const reply = await link.send('GetColorScheme', {paletteID: paletteOf(traits)});
  // A reply without a full colour becomes null here, which ends the reading as no reply would.
  return reply && readScheme(reply);
};
