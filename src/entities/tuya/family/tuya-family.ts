import {useEffect, useMemo, useRef} from 'react';
import {throttle} from '@/shared/lib/rate-limit';
import {
  flipSchema,
  type KnownTuyaDevice,
  rename,
  type TuyaSchemaEntry,
  useTuyaDeviceState,
} from '../device-state';
import {TuyaSDK} from '../sdk';
import {type DataPoints, readDevice, type TuyaReading, type TuyaValues} from './reading';

// biome-ignore lint/suspicious/noExplicitAny: each command takes what it likes
type Orders<Key extends string> = Record<string, (...given: any[]) => TuyaValues<Key>>;

export type TuyaFamily<Key extends string, Shown extends object, Commands extends Orders<Key>> = {
  /** One table, or one for each product. A product without one shows nothing and is sent nothing. */
  dataPoints: DataPoints<Key> | ((productId: string) => DataPoints<Key> | undefined);
  /** What cards and pages show. */
  derive: (reading: TuyaReading<Key>) => Shown;
  /** What each command sets. */
  commands: Commands;
  /** Where the device wants a value in another form than the app has it. */
  encode?: {[K in Key]?: (value: unknown, dataPoint: Pick<TuyaSchemaEntry, 'code' | 'property'>) => unknown};
  /** How many ms the device needs between two changes of a key. Of the orders meanwhile the last is sent. */
  pauses?: {[K in Key]?: number};
  /** An order that could not be sent is not even told to the console. */
  isSilent?: boolean;
};

/** The hook of a family: what one device shows, and its commands. What they change is seen once the device reports it. */
export const tuyaFamily =
  <Key extends string, Shown extends object, Commands extends Orders<Key>>(
    family: TuyaFamily<Key, Shown, Commands>,
  ) =>
  ({tuyaDeviceId}: {tuyaDeviceId: string}) => {
    const device = useTuyaDeviceState(tuyaDeviceId);
    const reading = useMemo(() => readFamily(family, device), [device]);
    const shown = useMemo(() => ({...family.derive(reading), dpMap: reading.dpMap}), [reading]);
    const send = (values: TuyaValues<Key>) => sendValues(family, tuyaDeviceId, reading, values);
    return {
      ...shown,
      commands: useCommands(family, send),
      utils: useMemo(() => timerUtils(reading), [reading]),
    };
  };

export const readFamily = <Key extends string>(
  {dataPoints}: Pick<TuyaFamily<Key, object, Orders<Key>>, 'dataPoints'>,
  device: KnownTuyaDevice | null,
) =>
  readDevice(
    typeof dataPoints === 'function' ? dataPoints(device?.meta?.productId ?? '') : dataPoints,
    device,
  );

/** Sets data points by key. What the device does not have is left out. */
export const sendValues = async <Key extends string>(
  {encode, isSilent}: Pick<TuyaFamily<Key, object, Orders<Key>>, 'encode' | 'isSilent'>,
  devId: string,
  {ids, dpMap, schema}: TuyaReading<Key>,
  values: TuyaValues<Key>,
) => {
  const encoded = Object.entries(values).map(([name, value]) => {
    const key = name as Key;
    const code = dpMap[key] ?? '';
    const dataPoint = schema?.find(entry => entry.code === code) ?? {code};
    return [key, encode?.[key]?.(value, dataPoint) ?? value];
  });
  const command = rename(Object.fromEntries(encoded), ids);
  if (Object.keys(command).length === 0) return;
  try {
    await TuyaSDK.device.send({devId, command});
  } catch (error) {
    if (!isSilent) console.warn(`${devId} was not told ${JSON.stringify(command)}: ${error}`);
  }
};

type Given<Commands> = {
  [Name in keyof Commands]: Commands[Name] extends (...given: infer G) => unknown
    ? (...given: G) => Promise<void>
    : never;
};

/** An order for a key with a pause may have to wait; what still waits when the page goes is never sent. */
const useCommands = <Key extends string, Commands extends Orders<Key>>(
  family: Pick<TuyaFamily<Key, object, Commands>, 'commands' | 'pauses'>,
  send: (values: TuyaValues<Key>) => Promise<void>,
) => {
  const latest = useRef(send);
  latest.current = send;
  const {commands, stop} = useMemo(() => {
    const sendNow = (values: TuyaValues<Key>) => latest.current(values);
    const limited = Object.entries<number>({...family.pauses}).map(
      ([key, pause]) => [key, throttle((values: TuyaValues<Key>) => void sendNow(values), pause)] as const,
    );
    const order = (values: TuyaValues<Key>) => {
      const [, sendInTurn = sendNow] = limited.find(([key]) => key in values) ?? [];
      return sendInTurn(values);
    };
    return {
      commands: Object.fromEntries<unknown>(
        Object.entries(family.commands).map(([name, command]) => [
          name,
          async (...given: unknown[]) => order(command(...given)),
        ]),
      ) as Given<Commands>,
      stop: () => {
        for (const [, {cancel}] of limited) cancel();
      },
    };
  }, [family]);
  useEffect(() => stop, [stop]);
  return commands;
};

/** Between the family's values and the data points of a timer. Nothing comes of either before the device is read. */
const timerUtils = <Key extends string>({ids}: TuyaReading<Key>) => {
  const isRead = Object.keys(ids).length > 0;
  return {
    mapScheduleFormToDPPayload: (values: TuyaValues<Key>): Record<number, unknown> | undefined =>
      isRead ? rename(values, ids) : undefined,
    mapScheduleDPPayloadToForm: (dataPoints: Record<number, unknown>) =>
      isRead ? (rename(dataPoints, flipSchema(ids as Record<string, string>)) as TuyaValues<Key>) : undefined,
  };
};
