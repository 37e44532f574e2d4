import {
  changeSetting,
  createSetting,
  learn,
  type Reduce,
  type Setting,
  type Step,
  saysNothing,
} from '@/entities/appliance';
import {isNotRefused} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {Reply, Values} from '@/shared/ble';
import {joinTime, splitTime} from '@/shared/lib/time';
import type {OvenCodes, OvenHeatType} from './codes';
import type {OvenCurrentProgram, OvenProgramState} from './program';
import {ovenStateOf, programOf} from './read';

/** The program of an oven as the page knows it that sets it. */
export type OvenSettings = {
  /** Until the first reading the page shows what the phone remembers. */
  isLoading: boolean;
  program: Setting<OvenCurrentProgram>;
  isWorking: boolean;
  /** There is no program any more that could be set: the page goes. */
  isOver: boolean;
  /** It goes too when the oven has no program for the food, of which the person has yet to hear. */
  isRefused: boolean;
};

/** What the rules know beside the page. A model may lack a command. */
export type OvenSettingsTraits = OvenCodes & Pick<Link, 'carrier' | 'can'>;

export type OvenSettingsEvent =
  | {type: 'setTemperature'; temperature: number}
  /** Of the whole program. */
  | {type: 'setCookingTime'; minutes: number}
  | {type: 'setHeatType'; heatType: OvenHeatType}
  | {type: 'flip'; name: keyof typeof switches; isOn: boolean}
  /** A kind of food has a program of its own; 0 when the catalogue does not tell it. */
  | {type: 'setProduct'; program: number};

export const createOvenSettings = (program: OvenCurrentProgram, isChangeMode: boolean): OvenSettings => ({
  isLoading: true,
  program: createSetting(program),
  isWorking: isChangeMode,
  isOver: false,
  isRefused: false,
});

/** Below it the oven keeps nothing warm. */
export const KEEPS_WARM_FROM = 80;

/** The oven's words for them. */
const switches = {isGrill: 'isGrill', isConvection: 'isConvection', isAutoHeating: 'isHeating'} as const;

/** Each change goes to the oven at once, also while it cooks. */
export const reduceOvenSettings: Reduce<
  OvenSettings,
  OvenSettingsEvent,
  OvenSettingsTraits,
  OvenProgramState
> = (settings, event, traits) => {
  const {shown} = settings.program;
  switch (event.type) {
    case 'link':
      return {state: settings};
    case 'read':
      return !event.reading || saysNothing(event.reading)
        ? {state: settings}
        : take(settings, event.reading, traits);

    case 'setTemperature': {
      const {temperature} = event;
      const set = change('SetTemperature', {temperature});
      return mustStopWarming(traits, shown.temperature, temperature)
        ? changeSetting(settings, 'program', {temperature, isAutoHeating: false}, [set, KEEP_NOTHING_WARM])
        : changeSetting(settings, 'program', {temperature}, [set]);
    }
    case 'setCookingTime': {
      const cookTime = splitTime(event.minutes);
      // It takes the time that is left, and may have cooked on while the list was open.
      const left = Math.max(1, event.minutes - workedMinutes(settings));
      const {hours, minutes} = splitTime(left);
      const steps = [change('SetCookingTime', {timeHours: hours, timeMinutes: minutes})];
      const {done, ...outcome} = changeSetting(settings, 'program', {cookingTime: cookTime}, steps);
      return {...outcome, done: settings => ({...done(settings), remember: {cookTime}})};
    }
    case 'setHeatType': {
      const {heatType} = event;
      const values = {heaterPosition: traits.ovenHeaterPositionMap[heatType]};
      return changeSetting(settings, 'program', {heatType}, [change('SetHeaterPosition', values)]);
    }
    case 'flip': {
      const name = switches[event.name];
      const steps = [change(`Set${name}`, {[name]: event.isOn})];
      return changeSetting(settings, 'program', {[event.name]: event.isOn}, steps);
    }
    case 'setProduct': {
      const {program} = event;
      // Only behind a gateway this is as good as a refusal.
      if (!program) return {state: {...settings, isRefused: traits.carrier === 'gateway'}};
      const steps = [{send: 'SetProgram', values: {program}, needs: 'success' as const}];
      const {done, failed, ...outcome} = changeSetting(settings, 'program', {programId: program}, steps);
      return {
        ...outcome,
        done: settings => ({...done(settings), remember: {programId: program}, isReadAgain: true}),
        failed: (settings, ending) => ({state: {...failed(settings).state, isOver: ending === 'refused'}}),
      };
    }
  }
};

const change = (send: string, values: Values): Step => ({send, values, needs: isNotRefused});

/** For how long the oven has cooked. */
export const workedMinutes = ({isWorking, program}: OvenSettings) =>
  isWorking ? joinTime(program.known.workingTime) : 0;

const take = (settings: OvenSettings, reading: Partial<Reply>, traits: OvenSettingsTraits) => {
  const state = ovenStateOf(reading, traits);
  if (state === 'STANDBY' || state === 'HEAT') return {state: {...settings, isOver: true}};
  const memory = programOf(reading, traits);
  const {cookTime, ...told} = memory;
  const before = settings.program.known;
  const known = {...before, ...told, cookingTime: cookTime ?? before.cookingTime};
  const next = {
    ...settings,
    isLoading: false,
    isWorking: state === 'WORKING',
    program: learn(settings.program, known),
  };
  const outcome = mustStopWarming(
    traits,
    settings.isLoading ? undefined : before.temperature,
    known.temperature,
  )
    ? changeSetting(next, 'program', {isAutoHeating: false}, [KEEP_NOTHING_WARM])
    : {state: next};
  return {...outcome, remember: memory};
};

/** What has just got too cool is kept warm no longer, where the model can be told. */
const mustStopWarming = ({can}: OvenSettingsTraits, before = KEEPS_WARM_FROM, now: number) =>
  before >= KEEPS_WARM_FROM && now < KEEPS_WARM_FROM && can(KEEP_NOTHING_WARM.send);

const KEEP_NOTHING_WARM = {send: 'SetisHeating', values: {isHeating: false}};
