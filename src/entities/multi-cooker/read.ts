/*
 * Makes of one answer the new state of the page, the program to remember and, when a run has
 * ended, the name of what was cooked. The carrier decides the path: the cloud's answers have
 * fields of their own and go through `takeFromCloud`, all others go through `take`, which also
 * follows a run from reading to reading. Both compare the answer with the program remembered so
 * far, which comes in with the traits, so that a partial answer does not wipe out settings. An
 * obeyed stop takes the same path as a reading, with an answer made up for it.
 */
import {
  followReading,
  followRun,
  nameOfCode,
  readNumbers,
  readSwitches,
  saysNothing,
  statusOfState,
} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber, getPropString} from '@/shared/lib/props';
import {joinTime, splitTime} from '@/shared/lib/time';
import type {MultiCookerState} from './codes';
import type {MultiCooker, MultiCookerOutcome, MultiCookerTraits} from './multi-cooker';
import type {MultiCookerProgram} from './program';
import {factsOf} from './series';
import {bleStatusMap, wiFiStatusMap} from './states';

/** What a reading makes of a multicooker. */
export const readMultiCooker = (
  cooker: MultiCooker,
  reply: Partial<Reply> | null,
  traits: MultiCookerTraits,
): MultiCookerOutcome => {
  if (traits.carrier !== 'cloud') return followReading(cooker, reply, reply => take(cooker, reply, traits));
  // For the cloud a missing or empty answer makes the multicooker unavailable but keeps its other
  // values. For the other carriers `followReading` gets the null as well.
  return !reply || saysNothing(reply)
    ? {state: {...cooker, status: 'NOT_AVAILABLE', isLoading: false}}
    : takeFromCloud(cooker, reply, traits);
};

const take = (cooker: MultiCooker, reply: Partial<Reply>, traits: MultiCookerTraits): MultiCookerOutcome => {
  const state = nameOfCode(traits.multiCookerStateMap, getPropNumber(reply, 'state'));
  const status = statusOfState(bleStatusMap, state);
  const program = readProgram(reply, state, traits);
  const isKnown = traits.presets.some(({id}) => id === program.programId);
  // Keeping warm counts as the end, for the cooking itself is done by then. A delayed start is
  // neither running nor over.
  const isOver = state === 'STANDBY' || status === 'HEATING';
  const {isRunSeen, hasEnded} = followRun(cooker.isRunSeen, {isRunning: state === 'EXECUTE', isOver});
  return {
    state: {
      ...cooker,
      ...readSwitches(cooker, reply, switchesOf(traits)),
      ...(isKnown && state !== 'STANDBY' && readProgress(cooker, reply, state, traits)),
      ...readDelay(cooker, reply, state),
      status,
      state,
      isLoading: false,
      // A run that nobody can name yet is reported when its program is known.
      isRunSeen: isRunSeen || (hasEnded && !traits.currentPreset),
    },
    remember: state === 'STANDBY' ? null : program,
    // By the program of before: with the end it is forgotten.
    finished: hasEnded ? traits.currentPreset?.presetNameId : undefined,
  };
};

/** For an obeyed stop: it is known at once what the next reading will tell. */
export const standBy = (cooker: MultiCooker, traits: MultiCookerTraits): MultiCookerOutcome => {
  // The made-up answer has only the state code, so the delay falls to zero and the program is
  // forgotten, as with a real STANDBY. `isAhead` is put back to what it was, because no answer has
  // really come.
  const {state, ...outcome} = take(cooker, {state: traits.multiCookerStateMap.STANDBY}, traits);
  return {...outcome, state: {...state, isAhead: cooker.isAhead}};
};

/**
 * Where the series hides its sound, `isSound` is not read from the answer.
 */
const switchesOf = ({series}: MultiCookerTraits) =>
  factsOf(series).hidesSound ? (['isBlocked'] as const) : (['isSound', 'isBlocked'] as const);

/** What is left of the program. */
const readProgress = (
  cooker: MultiCooker,
  reply: Partial<Reply>,
  state: MultiCookerState | undefined,
  {model, series}: MultiCookerTraits,
) => {
  const {remainingTimeHours: timeHours, remainingTimeMinutes: timeMinutes, ...rest} = reply;
  // Such a multicooker tells the set time and, beside it, what is left. With 1:00 set and 0:40
  // remaining, the page gets 0:40 as its time. In a delayed start the same remaining fields hold
  // the wait, which `readDelay` takes.
  const isBeside = factsOf(series).countsBeside && model === series && state !== 'DELAYED_START';
  const told = isBeside ? {...rest, timeHours, timeMinutes} : reply;
  return readNumbers(cooker, told, ['timeHours', 'timeMinutes', 'temperature']);
};

const readDelay = (cooker: MultiCooker, reply: Partial<Reply>, state?: MultiCookerState) =>
  state === 'DELAYED_START'
    ? {
        delayedHours: getPropNumber(reply, 'remainingTimeHours', cooker.delayedHours),
        delayedMinutes: getPropNumber(reply, 'remainingTimeMinutes', cooker.delayedMinutes),
      }
    : {delayedHours: 0, delayedMinutes: 0};

/** The program by itself; a running one counts its time down, which does not make it shorter. */
const readProgram = (
  reply: Partial<Reply>,
  state: MultiCookerState | undefined,
  traits: MultiCookerTraits,
): MultiCookerProgram => {
  const hours = getPropNumber(reply, 'timeHours');
  const minutes = getPropNumber(reply, 'timeMinutes');
  const isTold = hours !== undefined && minutes !== undefined;
  // With 1:00 remembered, a running answer of 0:40 is only the countdown and is not taken, while
  // 1:30 must have been set anew. In WAIT_START nothing counts down yet, so a shorter time is
  // taken too. Both hours and minutes have to be told.
  const isNew =
    isTold &&
    (state === 'WAIT_START' || joinTime({hours, minutes}) > joinTime(traits.currentProgram.cookingTime));
  const programId = getPropNumber(reply, 'program');
  return rememberProgram(traits, {
    programId,
    temperature: getPropNumber(reply, 'temperature'),
    product: getPropNumber(reply, 'product'),
    withHeating: getPropBoolean(reply, 'isHeating'),
    cookTime: isNew ? {hours, minutes} : undefined,
  });
};

/** What a reading does not tell stays as it was; of another program than before it is as the preset has it. */
const rememberProgram = (traits: MultiCookerTraits, told: MultiCookerProgram): MultiCookerProgram =>
  isOther(told.programId, traits)
    ? told
    : Object.fromEntries(Object.entries(told).filter(([, value]) => value !== undefined));

/**
 * An answer without a program number counts as telling of the same program, so its gaps do not
 * reset the settings.
 */
const isOther = (programId: number | undefined, {currentProgram}: MultiCookerTraits) =>
  programId !== undefined && programId !== currentProgram.programId;

const takeFromCloud = (
  cooker: MultiCooker,
  reply: Partial<Reply>,
  traits: MultiCookerTraits,
): MultiCookerOutcome => {
  const {isSound, isBlocked} = cooker;
  // The cloud tells the opposite of `isSound`. The fallback is inverted as well, so an answer
  // without `mute` leaves the sound as it was.
  const mute = getPropBoolean(reply, 'mute', !isSound);
  const told = {isSound: !mute, isBlocked: getPropBoolean(reply, 'lock', isBlocked)};
  // Kept apart from `time`, where a missing value looks like 0. In READY, 95 is remembered as 1:35
  // and 0 clears the cooking time, but a missing value must not clear the time of the same
  // program.
  const remainTime = getPropNumber(reply, 'remainTime');
  const time = splitTime(remainTime ?? 0);
  const delay = splitTime(getPropNumber(reply, 'delayTime', 0));
  const temperature = getPropNumber(reply, 'cookTemperature');
  const programId = getPropNumber(reply, 'programId');
  const status = statusOfState(wiFiStatusMap, getPropString(reply, 'workMode', 'IDLE'), 'UNKNOWN');
  return {
    state: {
      ...cooker,
      status,
      isLoading: false,
      timeHours: time.hours,
      timeMinutes: time.minutes,
      delayedHours: delay.hours,
      delayedMinutes: delay.minutes,
      temperature: temperature ?? cooker.temperature,
      ...readSwitches(cooker, told, ['isSound', 'isBlocked']),
    },
    remember: {
      ...rememberProgram(traits, {
        ...{programId, temperature, cookTime: undefined},
        ...{product: undefined, withHeating: undefined},
      }),
      // It tells what is left, not what was set. Before the start both are the same; with 0 the preset's holds.
      ...(status === 'READY' && remainTime !== undefined && {cookTime: remainTime > 0 ? time : undefined}),
    },
  };
};
