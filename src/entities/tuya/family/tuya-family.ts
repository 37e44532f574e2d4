import {useMemo} from 'react';
import {flipSchema, rename, useTuyaDeviceState} from '../device-state';
import {giveOrder} from './give-order';
import {readDevice, type TuyaReading, type TuyaValues} from './reading';
import type {Orders, TuyaFamily} from './types';
import {useCommands} from './use-commands';

/** The hook of a family: what one device shows, and its commands. */
export const tuyaFamily =
  <Key extends string, Shown extends object, Commands extends Orders<Key>>(
    family: TuyaFamily<Key, Shown, Commands>,
  ) =>
  ({tuyaDeviceId}: {tuyaDeviceId: string}) => {
    const device = useTuyaDeviceState(tuyaDeviceId);
    const reading = useMemo(() => readDevice(family.dataPoints, device), [device]);
    const shown = useMemo(() => ({...family.derive(reading), dpMap: reading.dpMap}), [reading]);
    const order = (values: TuyaValues<Key>) => giveOrder(family, tuyaDeviceId, reading, values);
    return {
      ...shown,
      commands: useCommands(family.commands, order),
      utils: useMemo(() => timerUtils(reading), [reading]),
    };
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
