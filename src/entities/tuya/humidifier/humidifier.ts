/*
 * Turns what is known of a device into the readings and the Russian status text of a humidifier.
 * The readings need a device in reach, while `dpMap` depends only on the codes that it has.
 */
import {isReachable, type KnownTuyaDevice} from '../device-state';

/** From the device's code to the app's name for it. */
const humidifierDataMap = {
  dp: {
    switch: 'power',
    fault: 'fault',
    temp_current: 'temp_current',
    humidity_current: 'humidity_current',
    level_current: 'level_current',
  },
} as const;

type Code = keyof typeof humidifierDataMap.dp;
type Name = (typeof humidifierDataMap.dp)[Code];

/** The steps of the water gauge, in percent. */
const WATER_LEVELS: Record<number, number> = {1: 15, 2: 30, 3: 45, 4: 60, 5: 75, 6: 90, 7: 100};

const FAULTS: Record<number, string> = {
  1: 'Нет воды',
  2: 'Ошибка! Код ошибки 2! ',
  3: 'Ошибка! Код ошибки 3!',
  4: 'Ошибка! Код ошибки 4!',
};

/** What the device's data points say of a humidifier. */
export const readHumidifier = (device: KnownTuyaDevice | null) => {
  const isOnline = isReachable(device);
  // Out of reach, the stored values are withheld and the readings below become undefined;
  // `isLoading` still looks at the stored state itself.
  const state = isOnline ? (device?.state as Values | undefined) : undefined;
  const dpMap = supportedNames(device);
  // A `level_current` of 3 gives 45 percent; 0, none or an unlisted step gives undefined.
  return {
    isLoading: !device?.state,
    isOnline,
    state,
    dpMap,
    statusLabel: labelOf({isOnline, state, hasFault: 'fault' in dpMap}),
    isWorked: state?.switch,
    temp_current: state?.temp_current,
    humidity_current: state?.humidity_current,
    water_level_current: WATER_LEVELS[state?.level_current ?? 0],
  };
};

type Values = {
  switch?: boolean;
  fault?: number;
  temp_current?: number;
  humidity_current?: number;
  level_current?: number;
};

/** The names of what the device has, with its codes. */
const supportedNames = (device: KnownTuyaDevice | null): Partial<Record<Name, Code>> =>
  Object.fromEntries(
    Object.entries(humidifierDataMap.dp)
      .filter(([code]) => Object.hasOwn(device?.dpMapReversed ?? {}, code))
      .map(([code, name]) => [name, code]),
  );

/**
 * A listed fault comes before the switch: fault 1 on a running device reads 'Нет воды'.
 */
const labelOf = ({isOnline, state, hasFault}: {isOnline: boolean; state?: Values; hasFault: boolean}) => {
  if (!state) return isOnline ? 'Не готов к работе' : 'Устройство недоступно';
  const fault = FAULTS[state.fault ?? 0];
  if (fault) return fault;
  // A device with a `fault` code must report 0 to count as sound. An unlisted number, or none yet,
  // leaves the label empty.
  const isSound = !hasFault || state.fault === 0;
  if (!isSound || typeof state.switch !== 'boolean') return '';
  return state.switch ? 'Увлажняет' : 'Готов к работе';
};
