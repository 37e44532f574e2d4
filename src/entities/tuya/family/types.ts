import type {TuyaSchemaEntry} from '../device-state';
import type {DataPointsOf, TuyaReading, TuyaValues} from './reading';

// biome-ignore lint/suspicious/noExplicitAny: each command takes what it likes
export type Orders<Key extends string> = Record<string, (...given: any[]) => TuyaValues<Key>>;

export type TuyaFamily<Key extends string, Shown extends object, Commands extends Orders<Key>> = {
  dataPoints: DataPointsOf<Key>;
  /** What cards and pages show. */
  derive: (reading: TuyaReading<NoInfer<Key>>) => Shown;
  /** What each command sets. */
  commands: Commands;
} & Manners<NoInfer<Key>>;

/** How the devices want to be told. */
export type Manners<Key extends string> = {
  /** Where they want a value in another form than the app has it. */
  encode?: {
    [K in Key]?: (value: unknown, dataPoint: Pick<TuyaSchemaEntry, 'code' | 'property'>) => unknown;
  };
  /** How many ms they need between two changes of a key. Of the orders meanwhile the last is sent. */
  pauses?: {[K in Key]?: number};
};
