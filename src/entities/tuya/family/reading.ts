import {flipSchema, isReachable, type KnownTuyaDevice, rename, type TuyaSchemaEntry} from '../device-state';

/** The family's keys for its data points, each with the product's code: of several, the last that the device has. */
export type DataPoints<Key extends string> = Record<Key, string | string[]>;

/** One table, or one for each product. A product without one shows nothing and is sent nothing. */
export type DataPointsOf<Key extends string> =
  DataPoints<Key> | ((productId: string) => DataPoints<Key> | undefined);

export type TuyaValues<Key extends string> = Partial<Record<Key, unknown>>;

/** What is known of a device, in the words of its family. */
export type TuyaReading<Key extends string> = {
  /** Whether the device can be read and commanded now. */
  isOnline: boolean;
  /**
   * As the device told them last, also while it is offline. None before it has been read. What it was ordered to become
   * stands here at once.
   */
  values?: TuyaValues<Key>;
  /** Those of them that it was ordered, and has not reported yet. */
  ordered: TuyaValues<Key>;
  /** The same by code. */
  state?: Record<string, unknown>;
  /** From each key that the device has to its code. */
  dpMap: Partial<Record<Key, string>>;
  /** From the same keys to the numbers of the data points. */
  ids: Partial<Record<Key, string>>;
  productId?: string;
  schema?: TuyaSchemaEntry[];
};

export const readDevice = <Key extends string>(
  dataPoints: DataPointsOf<Key>,
  device: KnownTuyaDevice | null,
): TuyaReading<Key> => {
  const {dpMapReversed = {}, ordered = {}, meta, schema} = device ?? {};
  const ofProduct = typeof dataPoints === 'function' ? dataPoints(meta?.productId ?? '') : dataPoints;
  const state = device?.state && {...device.state, ...ordered};
  const dpMap: Record<string, string> = {};
  for (const [key, codes] of Object.entries<string | string[]>(ofProduct ?? {})) {
    const code = [codes].flat().findLast(known => Object.hasOwn(dpMapReversed, known));
    if (code) dpMap[key] = code;
  }
  const byKey = (values: object) => rename(values, flipSchema(dpMap)) as TuyaValues<Key>;
  return {
    isOnline: isReachable(device),
    values: state && byKey(state),
    ordered: byKey(ordered),
    state,
    dpMap: dpMap as TuyaReading<Key>['dpMap'],
    ids: Object.fromEntries(
      Object.entries(dpMap).map(([key, code]) => [key, dpMapReversed[code]]),
    ) as TuyaReading<Key>['ids'],
    productId: meta?.productId,
    schema,
  };
};
