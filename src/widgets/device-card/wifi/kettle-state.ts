import {replaceEqualDeep} from '@tanstack/react-query';
import {type KettleStatus, statusHeaderMap, WI_FI_KETTLE_STATE} from '@/entities/kettle';
import type {WiFiKettleState} from '@/shared/api';
import {getPropNumber} from '@/shared/lib/props';

export type KettleState = {
  status: string;
  /** Undefined while the kettle does not say. */
  isWorked: boolean | undefined;
  currentTemperature: number;
  /** What the water is heated to. */
  temperature: number;
  /** What it is kept at; 0 when the kettle only boils. */
  warmTemperature: number;
  boilingDuration: number;
};

export type KettleCommand =
  | {name: 'stop'}
  | {name: 'heat'; warmTemperature: number}
  | {name: 'boil'; warmTemperature: number; boilingDuration: number};

export const initialKettle: KettleState = {
  status: '',
  isWorked: false,
  currentTemperature: 0,
  temperature: 100,
  warmTemperature: 0,
  boilingDuration: 2,
};

const {IDLE, BOIL, HEAT, BOIL_AND_HEAT} = WI_FI_KETTLE_STATE;

const statuses = new Map<number | undefined, KettleStatus>([
  [IDLE, 'READY'],
  [BOIL, 'ON'],
  [HEAT, 'ON'],
  [BOIL_AND_HEAT, 'ON'],
]);

/** What the card shows after a reading; null is one that failed. A state that nobody knows leaves the text. */
export const showKettle = (kettle: KettleState, reading: WiFiKettleState | null): KettleState => {
  const status = reading ? statuses.get(getPropNumber(reading, 'state')) : 'NOT_AVAILABLE';
  const warmTemperature = getPropNumber(reading, 'temperature', 0);
  return replaceEqualDeep(kettle, {
    status: status ? statusHeaderMap[status] : kettle.status,
    isWorked: status === 'READY' ? false : status === 'ON' ? true : undefined,
    currentTemperature: getPropNumber(reading, 'currentTemperature', 0),
    temperature: warmTemperature || 100,
    warmTemperature,
    boilingDuration: getPropNumber(reading, 'boilingDuration', 0),
  });
};

type Pressed = {kettle: KettleState; command?: KettleCommand};

/** The card shows the change before the kettle has heard of it. A kettle that does not answer is sent nothing. */
export const pressPower = (kettle: KettleState, isHeatingWithBoiling: boolean): Pressed => {
  const {isWorked, warmTemperature, boilingDuration} = kettle;
  const become = (status: KettleStatus) => ({
    ...kettle,
    status: statusHeaderMap[status],
    isWorked: isWorked === undefined ? undefined : !isWorked,
  });
  if (isWorked === undefined) return {kettle: become('NOT_AVAILABLE')};
  if (isWorked) return {kettle: become('READY'), command: {name: 'stop'}};
  return {
    kettle: become('ON'),
    command:
      warmTemperature !== 0 && !isHeatingWithBoiling
        ? {name: 'heat', warmTemperature}
        : {name: 'boil', warmTemperature, boilingDuration},
  };
};
