/*
 * Turns the raw answer of an oven into the page's new state, a possible report of finished food,
 * and a change to the remembered program. The state code is named first, and that name decides
 * which times can be trusted to mean what, whether a run has ended and what happens to the memory.
 * Values missing from the answer fall back to those already known.
 */
import {followRun, nameOfCode, readNumbers, readSwitches} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import {joinTime, splitTime} from '@/shared/lib/time';
import {getHeatTypeByHeaterPosition, type OvenCodes} from './codes';
import type {Oven, OvenOutcome, OvenTraits} from './oven';
import type {OvenProgramState} from './program';
import {getPageStatusByOvenState} from './states';

/** What a reading makes of an oven. */
export const takeReading = (oven: Oven, reading: Partial<Reply>, traits: OvenTraits): OvenOutcome => {
  const {currentPreset} = traits;
  const state = ovenStateOf(reading, traits);
  const status = getPageStatusByOvenState(state);
  // In the other statuses the remaining time is not read, so the page keeps its last value.
  const hasEnd = status === 'DELAYED_START' || status === 'ON' || status === 'HEATING';
  // Only ON counts as a run, so a cancelled delay reports nothing. `isRunSeen` has to go back into
  // the state, since the next reading needs it to notice the end.
  const {isRunSeen, hasEnded} = followRun(oven.isRunSeen, {
    isRunning: status === 'ON',
    isOver: (state === 'STANDBY' || state === 'HEAT') && currentPreset !== undefined,
  });
  return {
    state: {
      ...oven,
      ...readNumbers(oven, reading, hasEnd ? ['temperature', ...remainingTime] : ['temperature']),
      ...readSwitches(oven, reading, ['isAutoLight', 'isSound', 'isBlocked']),
      isConvection: getPropBoolean(reading, 'isConvection', oven.isConvection),
      isGrill: getPropBoolean(reading, 'isGrill', oven.isGrill),
      isLight: getPropBoolean(reading, 'isLight', oven.isLight),
      status,
      isLoading: false,
      isRunSeen,
    },
    finished: hasEnded ? currentPreset?.presetNameId : undefined,
    remember: memoryOf(reading, traits),
  };
};

const remainingTime = ['remainingTimeHours', 'remainingTimeMinutes'] as const;

/**
 * Three results with different effects: null forgets the program, undefined leaves the memory
 * untouched, and an object changes just the fields it has. An unknown state takes the last way, so
 * a silent oven forgets nothing.
 */
const memoryOf = (reading: Partial<Reply>, traits: OvenTraits) => {
  const state = ovenStateOf(reading, traits);
  if (state === 'STANDBY') return null;
  // The program is over, but it is what has been cooked.
  return state === 'HEAT' ? undefined : programOf(reading, traits);
};

export const ovenStateOf = (reading: Partial<Reply>, {ovenStateMap}: OvenCodes) =>
  nameOfCode(ovenStateMap, getPropNumber(reading, 'state'));

/** What a reading tells of the program. What the oven has not told is left out, so that it stays as it was. */
export const programOf = (reading: Partial<Reply>, codes: OvenCodes): OvenProgramState => {
  // While working, `time` is what has passed and `remainingTime` the rest, so the whole is their
  // sum. In a delay `remainingTime` counts the delay, hence `cookTime` is read instead.
  const isWorking = ovenStateOf(reading, codes) === 'WORKING';
  const workingTime = isWorking ? timeOf(reading, 'time') : undefined;
  const heaterPosition = getPropNumber(reading, 'heaterPosition');
  const program: OvenProgramState = {
    programId: getPropNumber(reading, 'program'),
    temperature: getPropNumber(reading, 'temperature'),
    cookTime: isWorking ? sumOf(workingTime, timeOf(reading, 'remainingTime')) : timeOf(reading, 'cookTime'),
    workingTime,
    heatType:
      heaterPosition === undefined ? undefined : getHeatTypeByHeaterPosition({heaterPosition, ...codes}),
    isGrill: getPropBoolean(reading, 'isGrill'),
    isConvection: getPropBoolean(reading, 'isConvection'),
    isAutoHeating: getPropBoolean(reading, 'isHeating'),
  };
  // A key holding undefined would still overwrite the old value when the objects are spread
  // together. False and 0 are kept, being real answers.
  return Object.fromEntries(Object.entries(program).filter(field => field[1] !== undefined));
};

type Time = OvenProgramState['cookTime'];

/**
 * Both halves must be there, since hours alone would make a wrong time. 0 is a valid half, so the
 * check is for undefined.
 */
const timeOf = (reading: Partial<Reply>, name: string): Time => {
  const hours = getPropNumber(reading, `${name}Hours`);
  const minutes = getPropNumber(reading, `${name}Minutes`);
  return hours === undefined || minutes === undefined ? undefined : {hours, minutes};
};

/**
 * Undefined if either part is missing. 0:40 and 0:35 are joined to 75 minutes and split into 1:15.
 */
const sumOf = (one: Time, other: Time) => one && other && splitTime(joinTime(one) + joinTime(other));
