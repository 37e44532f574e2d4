import {followRun, learn, saysNothing} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import type {KettleProgram} from './codes';
import type {Kettle, KettleModel, KettleOutcome, KettleSettings} from './kettle';
import {createKettleData, type KettleData, mapWiFiKettleData} from './kettle-data';
import {kettleKinds} from './kinds';
import {ownProgramId, presetOf} from './presets';
import {getPageStatusByKettleState} from './states';

/** After so many the cloud is taken not to know the kettle's state. */
const MOST_MISSES = 2;

export const readKettle = (
  kettle: Kettle,
  reply: Partial<Reply> | null,
  model: KettleModel,
): KettleOutcome => {
  if (model.kind === 'wifi') return readCloud(kettle, reply, model);
  if (!reply) return {state: kettle};
  if (saysNothing(reply)) return {state: {...kettle, status: 'NOT_AVAILABLE', isLoading: false}};
  return take(kettle, createKettleData(reply, model), model);
};

const readCloud = (kettle: Kettle, reply: Partial<Reply> | null, model: KettleModel): KettleOutcome => {
  if (!reply) return {state: miss(kettle)};
  const heard = {...kettle, misses: 0};
  if (saysNothing(reply)) return {state: heard};
  // The cloud may not know yet what it has just been told.
  if (kettle.isAhead) return {state: {...heard, isAhead: false}};
  return take(heard, mapWiFiKettleData(reply), model);
};

const miss = (kettle: Kettle): Kettle => {
  const misses = kettle.misses + 1;
  return misses < MOST_MISSES
    ? {...kettle, misses}
    : {...kettle, misses: 0, status: 'NOT_AVAILABLE', isLoading: false};
};

const take = (kettle: Kettle, data: KettleData, model: KettleModel): KettleOutcome => {
  const {program = kettle.program, currentTemperature = kettle.currentTemperature} = data;
  const {isBlocked = kettle.isBlocked, isSound = kettle.isSound} = kettle.isAhead ? {} : data;
  const isRunning = data.state === 'PROGRAM_EXECUTING';
  const {isKeepingWarm, isRunSeen, hasEnded} = followHeating(kettle, data);
  return {
    state: {
      ...kettle,
      ...{program, currentTemperature, isBlocked, isSound, isKeepingWarm, isRunSeen},
      status: getPageStatusByKettleState(data.state, data.program),
      settings: learn(kettle.settings, readSettings(kettle, data, model)),
      isLoading: false,
      isUnread: false,
      isAhead: false,
    },
    remember:
      isRunning && kettleKinds[model.kind].boilsFirst
        ? {isHeatingWithBoiling: data.isHeatingWithBoiling}
        : undefined,
    // By the preset of before: the reading that tells of the end may have another temperature already.
    finished: hasEnded ? (kettle.settings.known.presetId ?? ownProgramId(model.presets)) : undefined,
  };
};

/** A run ends when its water begins to be kept warm, or when the kettle stands idle again. */
const followHeating = (kettle: Kettle, {state, program, ...water}: KettleData) => {
  const {temperature = Number.POSITIVE_INFINITY, currentTemperature = 0} = water;
  const isRunning = state === 'PROGRAM_EXECUTING';
  const isReached = isRunning && program === 'HEAT' && currentTemperature >= temperature;
  const isKeepingWarm = state !== 'STANDBY' && (kettle.isKeepingWarm || isReached);
  const isHeating = isRunning && program !== undefined && heatingPrograms.includes(program);
  return {
    isKeepingWarm,
    ...followRun(kettle.isRunSeen, {
      isRunning: isHeating && !isKeepingWarm,
      isOver: state === 'STANDBY' || isKeepingWarm,
    }),
  };
};

const heatingPrograms: KettleProgram[] = ['BOIL', 'HEAT', 'BOIL_AND_HEAT'];

const readSettings = (
  {isUnread, settings: {known}}: Kettle,
  {state, temperature: reported, boilingDuration}: KettleData,
  {kind, presets}: KettleModel,
): KettleSettings => {
  const keeps: string[] = isUnread || state === 'PROGRAM_EXECUTING' ? [] : kettleKinds[kind].keeps;
  const temperature = (keeps.includes('temperature') ? undefined : reported) ?? known.temperature;
  const boilTime = (keeps.includes('boilTime') ? undefined : boilingDuration) ?? known.boilTime;
  const presetId = temperature === known.temperature ? known.presetId : null;
  return {temperature, boilTime, presetId: isUnread ? presetOf(temperature, presets) : presetId};
};
