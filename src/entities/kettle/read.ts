import {followReading, followRun, learn, nameOfCode, readSwitches, saysNothing} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import type {KettleCodes, KettleProgram, KettleState} from './codes';
import type {Kettle, KettleOutcome, KettleSettings, KettleTraits} from './kettle';
import {kettleKinds} from './kinds';
import {ownProgramId, presetOf} from './presets';
import {getPageStatusByKettleState} from './states';

/** What a reading makes of a kettle. */
export const readKettle = (
  kettle: Kettle,
  reply: Partial<Reply> | null,
  traits: KettleTraits,
): KettleOutcome => {
  const {viaCloud} = kettleKinds[traits.kind];
  if (!viaCloud) {
    return followReading(kettle, reply, reply =>
      take(kettle, reply, createKettleData(reply, traits), traits),
    );
  }
  const {failuresAllowed} = viaCloud;
  if (!reply || (failuresAllowed === 0 && saysNothing(reply))) return {state: fail(kettle, failuresAllowed)};
  const heard = {...kettle, failures: 0};
  if (saysNothing(reply)) return {state: heard};
  const data = mapWiFiKettleData(reply);
  // A start that is under way has not reached it: a button that changed back meanwhile would swallow a stop.
  if (kettle.underWay?.order === 'start' && data.state === 'STANDBY') return {state: heard};
  // The cloud may not know yet what it has just been told.
  if (kettle.isAhead) return {state: {...heard, isAhead: false}};
  return take(heard, reply, data, traits);
};

const fail = (kettle: Kettle, failuresAllowed: number): Kettle =>
  kettle.failures < failuresAllowed
    ? {...kettle, failures: kettle.failures + 1}
    : {...kettle, failures: 0, status: 'NOT_AVAILABLE', isLoading: false};

/** What a kettle says that it is doing. A reply may lack any of it, which tells nothing: 0 would be an answer. */
type KettleData = {
  state?: KettleState;
  program?: KettleProgram;
  /** The one to reach; 0 boils the water, and lets it cool. */
  temperature?: number;
  currentTemperature?: number;
  boilingDuration?: number;
  /** The water boils first, and is then kept at the temperature. */
  isHeatingWithBoiling: boolean;
};

/** Over Bluetooth and through the gateway. */
const createKettleData = (reply: Partial<Reply>, codes: KettleCodes): KettleData => {
  const program = nameOfCode(codes.kettleProgramMap, getPropNumber(reply, 'program'));
  return {
    ...numbers(reply),
    state: nameOfCode(codes.kettleStateMap, getPropNumber(reply, 'state')),
    program,
    isHeatingWithBoiling: program === 'BOIL' && getPropBoolean(reply, 'isHeating', false),
  };
};

/** By `WI_FI_KETTLE_STATE`. */
const cloudStates: [KettleState, KettleProgram][] = [
  ['STANDBY', 'BOIL'],
  ['PROGRAM_EXECUTING', 'BOIL'],
  ['PROGRAM_EXECUTING', 'HEAT'],
  ['PROGRAM_EXECUTING', 'BOIL_AND_HEAT'],
];

/** From a kettle that the cloud commands. */
const mapWiFiKettleData = (reply: Partial<Reply>): KettleData => {
  const [state, program] = cloudStates[getPropNumber(reply, 'state', -1)] ?? [];
  return {...numbers(reply), state, program, isHeatingWithBoiling: program === 'BOIL_AND_HEAT'};
};

const numbers = (reply: Partial<Reply>) => ({
  temperature: getPropNumber(reply, 'temperature'),
  currentTemperature: getPropNumber(reply, 'currentTemperature'),
  boilingDuration: getPropNumber(reply, 'boilingDuration'),
});

const take = (
  kettle: Kettle,
  reply: Partial<Reply>,
  data: KettleData,
  traits: KettleTraits,
): KettleOutcome => {
  const {program = kettle.program, currentTemperature = kettle.currentTemperature} = data;
  const {reportsRuns, boilsFirst} = kettleKinds[traits.kind];
  const {isKeepingWarm, isRunSeen, hasEnded} = followHeating(kettle, data);
  return {
    state: {
      ...kettle,
      ...readSwitches(kettle, reply, ['isBlocked', 'isSound']),
      ...{program, currentTemperature, isKeepingWarm, isRunSeen},
      status: getPageStatusByKettleState(data.state, data.program),
      settings: learn(kettle.settings, readSettings(kettle, data, traits)),
      isLoading: false,
      isUnread: false,
    },
    remember:
      boilsFirst && data.state === 'PROGRAM_EXECUTING'
        ? {isHeatingWithBoiling: data.isHeatingWithBoiling}
        : undefined,
    // The reading that tells of the end may have another temperature already: the run had the preset known before.
    finished:
      reportsRuns && hasEnded ? (kettle.settings.known.presetId ?? ownProgramId(traits.presets)) : undefined,
  };
};

/** A run ends when its water begins to be kept warm, or when the kettle stands idle again. */
const followHeating = (kettle: Kettle, {state, program, ...water}: KettleData) => {
  const {temperature = Number.POSITIVE_INFINITY, currentTemperature = 0} = water;
  const isRunning = state === 'PROGRAM_EXECUTING';
  const isReached = isRunning && program === 'HEAT' && currentTemperature >= temperature;
  const isKeepingWarm = state !== 'STANDBY' && (kettle.isKeepingWarm || isReached);
  const isHeating = isRunning && program !== undefined && heatsWater[program];
  return {
    isKeepingWarm,
    ...followRun(kettle.isRunSeen, {
      isRunning: isHeating && !isKeepingWarm,
      isOver: state === 'STANDBY' || isKeepingWarm,
    }),
  };
};

/** The cloud hears of the end of those that do. */
const heatsWater: Record<KettleProgram, boolean> = {
  BOIL: true,
  HEAT: true,
  BOIL_AND_HEAT: true,
  LIGHT: false,
  DISCO: false,
};

const readSettings = (
  {isUnread, settings: {known}}: Kettle,
  {state, program, temperature: reported, boilingDuration}: KettleData,
  {kind, presets}: KettleTraits,
): KettleSettings => {
  const keeps = isUnread || state === 'PROGRAM_EXECUTING' ? [] : kettleKinds[kind].keeps;
  // The night light is started with a temperature of its own, which nobody has chosen.
  const isKept = keeps.includes('temperature') || (program === 'LIGHT' && !isUnread);
  const temperature = (isKept ? undefined : reported) ?? known.temperature;
  const boilTime = (keeps.includes('boilTime') ? undefined : boilingDuration) ?? known.boilTime;
  const presetId = temperature === known.temperature ? known.presetId : null;
  return {temperature, boilTime, presetId: isUnread ? presetOf(temperature, presets) : presetId};
};
