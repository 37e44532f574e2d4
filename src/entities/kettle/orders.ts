/*
 * Works out what is sent to a kettle when something is chosen and when it is started. A choice
 * goes through `programSteps`, a start through the entry of `startOrders` for the kettle's kind,
 * and both ask `boils` which program is meant. Nothing is sent from here: the functions return
 * steps, with the state to show and what becomes of it afterwards.
 */
import {become, type Step} from '@/entities/appliance';
import type {Kettle, KettleModel, KettleOutcome, KettleSettings} from './kettle';
import {type KettleKind, kettleKinds} from './kinds';

/** Whether the water is to boil, be it before it is kept at a temperature. */
export const boils = ({temperature, presetId}: KettleSettings, model: KettleModel) =>
  temperature === 0 ||
  (kettleKinds[model.kind].boilsFirst && model.isHeatingWithBoiling) ||
  model.presets.some(({id, isBoiling}) => id === presetId && isBoiling);

/** Tells the kettle what to do at its next start. */
export const programSteps = (kettle: Kettle, settings: KettleSettings, model: KettleModel): Step[] => {
  const {kettleProgramMap, kettlePaletteIDMap, kind} = model;
  // Kinds that keep a choice on the phone get it with the start, so only a burning night light is
  // stopped now.
  if (kettleKinds[kind].keeps.length > 0) return endLight(kettle);
  const {temperature, boilTime} = settings;
  const values = {
    program: kettleProgramMap[boils(settings, model) ? 'BOIL' : 'HEAT'],
    paletteID: kettlePaletteIDMap.BOIL_LIGHT,
    temperature,
    boilingDuration: boilTime,
  };
  return [...endLight(kettle), {send: 'SetFullProgram', values, needs: 'success'}];
};

const endLight = ({program}: Kettle) => (program === 'LIGHT' ? [STOP_LIGHT] : []);

/** The night light is a program too; the kettle drops the next one when it follows at once. */
export const STOP_LIGHT: Step = {send: 'Stop', pause: 100};

type Start = (kettle: Kettle, model: KettleModel) => KettleOutcome;

/**
 * A usual kettle has been given its settings already and needs a bare `Start`, unless the night
 * light has taken the place of its program.
 */
export const startOrders: Record<KettleKind, Start> = {
  usual: (kettle, model) => ({
    state: kettle,
    steps: [
      ...(kettle.program === 'LIGHT' ? programSteps(kettle, kettle.settings.shown, model) : []),
      {send: 'Start', needs: 'success'},
    ],
    done: become('ON'),
  }),

  // No `Start` follows here: the full program carries the temperature kept until now. With 80
  // degrees and boiling first, it is BOIL with 80.
  e420v: (kettle, model) => {
    const settings = kettle.settings.shown;
    const values = {
      program: model.kettleProgramMap[boils(settings, model) ? 'BOIL' : 'HEAT'],
      temperature: settings.temperature,
      isBlocked: kettle.isBlocked,
    };
    return {
      state: kettle,
      steps: [...endLight(kettle), {send: 'SetFullProgram', values, needs: 'success'}],
      done: become('ON'),
    };
  },

  wifi: (kettle, model) => {
    const settings = kettle.settings.shown;
    const {temperature: warmTemperature, boilTime: boilingDuration} = settings;
    // `isAhead` makes `readKettle` pass over the next reading that tells something, which may
    // still describe the kettle before this order.
    const state = {...kettle, isAhead: true};
    // Boiling shows ON at once and falls back to the former status on failure; plain heating shows
    // ON only when done. A temperature of 0 goes out as `StartBoil` with 0.
    return boils(settings, model)
      ? {
          state: {...state, status: 'ON'},
          steps: [{send: 'StartBoil', values: {warmTemperature, boilingDuration}}],
          failed: become(kettle.status),
        }
      : {state, steps: [{send: 'SetTemperature', values: {warmTemperature}}], done: become('ON')};
  },
};
