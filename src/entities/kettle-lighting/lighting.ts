import {
  type ApplianceEvent,
  choose,
  createSetting,
  type Outcome,
  type Setting,
  type Step,
  settle,
} from '@/entities/appliance';
import type {KettleCodes} from '@/entities/kettle';
import {DEFAULT_PICKER_COLOR_HEX, type LightName} from './lights';
import type {LightingReading} from './read';
import type {ColourScheme} from './scheme';
import {paintSteps, switchSteps} from './steps';

export type Light = ColourScheme & {
  isOn: boolean;
  /** Seconds from one colour to the other. */
  changeTime: number;
};

/** One of a kettle's lights as its page knows it. */
export type Lighting = {
  isLoading: boolean;
  light: Setting<Light>;
  /** The kettle has a program to finish first. */
  isBusy: boolean;
  /** How the kettle was last told to heat water. */
  water: {temperature: number; boilingDuration: number};
};

export type LightingEvent =
  | {type: 'switch'; isOn: boolean}
  | {type: 'paint'; change: Partial<ColourScheme>}
  | {type: 'setChangeTime'; seconds: number};

export type LightingModel = KettleCodes & {name: LightName};

type LightingOutcome = Outcome<Lighting>;

export const initialLighting: Lighting = {
  isLoading: true,
  light: createSetting({
    isOn: false,
    startColor: DEFAULT_PICKER_COLOR_HEX,
    endColor: DEFAULT_PICKER_COLOR_HEX,
    brightness: 100,
    changeTime: 30,
  }),
  isBusy: false,
  water: {temperature: 0, boilingDuration: 128},
};

/** The rules of a light's page. */
export const reduceLighting = (
  lighting: Lighting,
  event: LightingEvent | ApplianceEvent<LightingReading>,
  model: LightingModel,
): LightingOutcome => {
  const {known, shown} = lighting.light;
  switch (event.type) {
    case 'link':
      return {state: lighting};
    case 'read': {
      if (!event.reading) return {state: lighting};
      const {light, ...kettle} = event.reading;
      return {
        state: {...lighting, ...kettle, isLoading: false, light: createSetting({...known, ...light})},
      };
    }

    case 'switch':
      return change(lighting, {isOn: event.isOn}, switchSteps[model.name](event.isOn, lighting, model));
    case 'paint': {
      const {startColor, endColor, brightness} = {...shown, ...event.change};
      const scheme = {startColor, endColor, brightness};
      return change(lighting, scheme, paintSteps(scheme, model));
    }
    case 'setChangeTime': {
      const values = {timeSeconds: event.seconds};
      const step: Step = {send: 'SetNightLightChangeTime', values, needs: 'noError'};
      return change(lighting, {changeTime: event.seconds}, [step]);
    }
  }
};

const change = (lighting: Lighting, change: Partial<Light>, steps: Step[]): LightingOutcome => ({
  state: {...lighting, light: choose(lighting.light, {...lighting.light.shown, ...change})},
  steps,
  done: lighting => ({
    state: {...lighting, light: settle(lighting.light, {...lighting.light.known, ...change})},
  }),
  failed: lighting => ({state: {...lighting, light: settle(lighting.light)}}),
});
