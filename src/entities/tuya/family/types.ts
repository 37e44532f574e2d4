import type {TuyaSchemaEntry} from '../device-state';
import type {DataPoints, TuyaReading, TuyaValues} from './reading';

// biome-ignore lint/suspicious/noExplicitAny: each command takes what it likes
export type Orders<Key extends string> = Record<string, (...given: any[]) => TuyaValues<Key>>;

export type TuyaFamily<Key extends string, Shown extends object, Commands extends Orders<Key>> = {
  /** One table, or one for each product. A product without one shows nothing and is sent nothing. */
  dataPoints: DataPoints<Key> | ((productId: string) => DataPoints<Key> | undefined);
  /** What cards and pages show. */
  derive: (reading: TuyaReading<NoInfer<Key>>) => Shown;
  /** What each command sets. */
  commands: Commands;
  /** Where the device wants a value in another form than the app has it. */
  encode?: {
    [K in NoInfer<Key>]?: (value: unknown, dataPoint: Pick<TuyaSchemaEntry, 'code' | 'property'>) => unknown;
  };
  /** How many ms the device needs between two changes of a key. Of the orders meanwhile the last is sent. */
  pauses?: {[K in NoInfer<Key>]?: number};
};
