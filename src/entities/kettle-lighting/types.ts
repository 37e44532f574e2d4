import type {Setting} from '@/entities/appliance';
import type {KettleCodes} from '@/entities/kettle';
import type {LightName} from './lights';
import type {ColourScheme} from './scheme';

export type Light = ColourScheme & {
  isOn: boolean;
  /** Seconds from one colour to the other. */
  changeTime: number;
};

/** One of a kettle's lights as its page knows it. */
export type Lighting = {
  isLoading: boolean;
  light: Setting<Light>;
  /** The kettle has a program to finish first. */
  isBusy: boolean;
  /** How the kettle was last told to heat water. */
  water: {temperature: number; boilingDuration: number};
};

export type LightingTraits = KettleCodes & {name: LightName};
