import {getTemperatureList, getTimeList} from '@/shared/lib/picker-lists';
import {splitTime} from '@/shared/lib/time';
import type {OvenHeatType} from './codes';

type Program = {
  temperature: number;
  heatType: OvenHeatType;
  /** In minutes, as all times here. */
  cookingTime: number;
  /** How much of it has passed. */
  workingTime: number;
  isChangeMode: boolean;
};

type Availability = {isTemperatureSettingAvailable: boolean; isTimeSettingAvailable: boolean};

/** Hotter than this it heats from both sides. */
const HOT = 180;
/** From here on it does not cook for long. */
const GREAT_HEAT = 200;
const LAST_MINUTES = 10;

/** At the end of a program anything can be set, whatever the program says. */
export const isInLastMinutes = ({cookingTime, workingTime}: Pick<Program, 'cookingTime' | 'workingTime'>) =>
  cookingTime - workingTime <= LAST_MINUTES;

export const needsBothHeaters = (temperature: number) => temperature > HOT;

export const temperaturesFor = (heatType: OvenHeatType) =>
  getTemperatureList({min: 40, max: heatType === 'BOTH' ? 230 : HOT, step: 5});

/** Whole cooking times: there is at least a minute left of each. */
export const cookingTimesFor = ({temperature, workingTime, isChangeMode}: Omit<Program, 'heatType'>) => {
  const shortest = isChangeMode ? 1 : 5;
  const start = workingTime >= shortest ? workingTime + 1 : shortest;
  const end = Math.max(start, temperature >= GREAT_HEAT ? 4 * 60 : 10 * 60);
  const [from, to] = [splitTime(start), splitTime(end)];
  return getTimeList({
    ...{startHour: from.hours, startMinute: from.minutes},
    ...{endHour: to.hours, endMinute: to.minutes},
    stepMinutes: 1,
  });
};

/** What stands under the fields. */
export const hintsFor = (program: Omit<Program, 'heatType' | 'isChangeMode'>, can: Availability) => {
  const canSetBoth = can.isTemperatureSettingAvailable && can.isTimeSettingAvailable;
  const isFree = canSetBoth || isInLastMinutes(program);
  const {temperature} = program;
  return {
    temperature: isFree && needsBothHeaters(temperature) ? BOTH_HEATERS : undefined,
    cookingTime: isFree ? (temperature >= GREAT_HEAT ? NOT_FOR_LONG : undefined) : ONLY_AT_THE_END,
  };
};

const BOTH_HEATERS = 'При температуре выше 180°C тип нагрева автоматически включается на верх и низ';
const NOT_FOR_LONG = 'При температуре 200 градусов и выше максимальная продолжительность не более 2 часов';
const ONLY_AT_THE_END = 'Вы сможете изменить время и температуру программы за 10 минут до её окончания';
