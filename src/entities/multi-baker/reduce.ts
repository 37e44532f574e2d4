import {
  followLink,
  followReading,
  followRun,
  nameOfCode,
  type Reduce,
  readAgain,
  readNumbers,
} from '@/entities/appliance';
import type {CookingRun} from '@/entities/cooking';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import {joinTime} from '@/shared/lib/time';
import type {MultiBaker, MultiBakerEvent, MultiBakerModel, MultiBakerOutcome} from './multi-baker';
import {programOfRecipe} from './recipe';
import {getPageStatusByMultiBakerState, type MultiBakerStatus} from './states';
import type {MultiBakerProgramState} from './use-multi-baker';

/** The rules of a multi-baker's control page. */
export const reduceMultiBaker: Reduce<
  MultiBaker,
  MultiBakerEvent,
  MultiBakerModel,
  MultiBakerProgramState
> = (multiBaker, event, model) => {
  switch (event.type) {
    case 'link':
      return {state: {...multiBaker, ...followLink(event.state)}};
    case 'read':
      return followReading(multiBaker, event.reading, reading => take(multiBaker, reading, model));

    case 'start': {
      // A gateway answers before the multi-baker has the program.
      const pause = model.carrier === 'gateway' ? 3000 : 100;
      const program = {send: 'SetFullProgram', values: fullProgram(model), pause};
      return {state: multiBaker, steps: [program, {send: 'Start'}], done: readAgain, failed: readAgain};
    }
    case 'resume':
      return {state: multiBaker, steps: [{send: 'Start'}], done: readAgain};
    case 'stop':
      return {state: multiBaker, steps: [{send: 'Stop'}], done: readAgain};
    case 'takeRecipe':
      return {
        state: multiBaker,
        remember: programOfRecipe(event.preset, event.recipe),
        // While it keeps the last food warm, it can't be started.
        ...(multiBaker.status === 'AUTOHEAT' && {steps: [{send: 'Stop'}], done: readAgain}),
      };
  }
};

const fullProgram = ({currentProgram}: MultiBakerModel) => ({
  program: currentProgram.programId,
  isHeating: currentProgram.isAutoHeating,
  /** Says that the plates are to stay cold. */
  preHeat: !currentProgram.isPreHeat,
  /** In minutes; a recipe may take more than an hour. */
  timeSet: joinTime(currentProgram.cookingTime),
  delayedHours: currentProgram.delayedHours,
  delayedMinutes: currentProgram.delayedMinutes,
});

const take = (
  multiBaker: MultiBaker,
  reading: Partial<Reply>,
  {multiBakerStateMap, carrier, currentPreset, currentProgram}: MultiBakerModel,
): MultiBakerOutcome => {
  const state = nameOfCode(multiBakerStateMap, getPropNumber(reading, 'state'));
  const status = getPageStatusByMultiBakerState(state);
  // A gateway does not tell how it keeps warm.
  const isSilent = status === 'AUTOHEAT' && carrier === 'gateway';
  const isRunning = status !== 'NOT_AVAILABLE' && status !== 'READY' && !isSilent;
  const before = multiBaker.running ?? currentProgram;
  const {isRunSeen, hasEnded} = followRun(multiBaker.isRunSeen, {
    isRunning: status === 'HEATING',
    isOver: (status === 'AUTOHEAT' || state === 'STANDBY') && currentPreset !== undefined,
  });
  return {
    state: {
      ...multiBaker,
      ...(isRunning && readNumbers(multiBaker, reading, remainingTime)),
      running: isRunning
        ? {
            isAutoHeating: getPropBoolean(reading, 'isAutoHeating', before.isAutoHeating),
            isPreHeat: !getPropBoolean(reading, 'isPreHeat', !before.isPreHeat),
          }
        : null,
      status,
      isLoading: false,
      isRunSeen,
    },
    finished: hasEnded ? currentPreset?.presetNameId : undefined,
  };
};

const remainingTime = ['remainingTimeHours', 'remainingTimeMinutes', 'remainingTimeSeconds'] as const;

const phases: Record<MultiBakerStatus, CookingRun['phase']> = {
  NOT_AVAILABLE: 'other',
  READY: 'idle',
  DELAYED_START: 'delayed',
  HEAT_TO_TEMP: 'heatingUp',
  ON: 'other',
  HEATING: 'running',
  AUTOHEAT: 'other',
};

/** When it will have baked. */
export const runOfMultiBaker = (
  {status, ...time}: MultiBaker,
  {currentProgram}: MultiBakerModel,
): CookingRun => {
  const phase = phases[status];
  const left = joinTime({hours: time.remainingTimeHours, minutes: time.remainingTimeMinutes});
  return {phase, minutesLeft: phase === 'delayed' ? left + joinTime(currentProgram.cookingTime) : left};
};
