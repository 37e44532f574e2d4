import {
  flipSwitch,
  followLink,
  followReading,
  followRun,
  type Reduce,
  readAgain,
  readNumbers,
  readSwitches,
} from '@/entities/appliance';
import type {CookingRun} from '@/entities/cooking';
import type {Reply} from '@/shared/ble';
import {getPropBoolean} from '@/shared/lib/props';
import {joinTime} from '@/shared/lib/time';
import type {Oven, OvenEvent, OvenModel, OvenOutcome} from './oven';
import {ovenStateOf, programOf} from './read';
import {takeRecipe} from './recipe';
import {getPageStatusByOvenState, type OvenStatus} from './statuses';
import type {OvenProgramState} from './use-oven';

/** The rules of an oven's control page. */
export const reduceOven: Reduce<Oven, OvenEvent, OvenModel, OvenProgramState | null> = (
  oven,
  event,
  model,
) => {
  switch (event.type) {
    case 'link':
      return {state: {...oven, ...followLink(event.state)}};
    case 'read':
      return followReading(oven, event.reading, reading => take(oven, reading, model));

    case 'flip':
      return flipSwitch(oven, event);
    case 'light': {
      const isLight = !oven.isLight;
      return {
        state: oven,
        steps: [{send: 'SetisLight', values: {isLight}, needs: 'success'}],
        done: oven => ({state: {...oven, isLight}}),
      };
    }
    case 'start':
      return {state: oven, steps: [{send: 'Start'}], done: readAgain};
    case 'stop':
      return {state: oven, steps: [{send: 'Stop'}], done: readAgain};
    case 'takeRecipe':
      return takeRecipe(oven, event, model);
  }
};

const take = (oven: Oven, reading: Partial<Reply>, model: OvenModel): OvenOutcome => {
  const {currentPreset} = model;
  const state = ovenStateOf(reading, model);
  const status = getPageStatusByOvenState(state);
  const hasEnd = status === 'DELAYED_START' || status === 'ON' || status === 'HEATING';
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
    remember: memoryOf(reading, model),
  };
};

const remainingTime = ['remainingTimeHours', 'remainingTimeMinutes'] as const;

const memoryOf = (reading: Partial<Reply>, model: OvenModel) => {
  const state = ovenStateOf(reading, model);
  if (state === 'STANDBY') return null;
  // The program is over, but it is what has been cooked.
  return state === 'HEAT' ? undefined : programOf(reading, model);
};

const phases: Record<OvenStatus, CookingRun['phase']> = {
  NOT_AVAILABLE: 'other',
  READY: 'idle',
  DELAYED_START: 'delayed',
  HEAT_TO_TEMP: 'heatingUp',
  ON: 'running',
  HEATING: 'other',
};

/** When the food will be ready. */
export const runOfOven = (oven: Oven, {currentProgram}: OvenModel): CookingRun => {
  const phase = phases[oven.status];
  const left = joinTime({hours: oven.remainingTimeHours, minutes: oven.remainingTimeMinutes});
  return {phase, minutesLeft: phase === 'delayed' ? left + joinTime(currentProgram.cookingTime) : left};
};
