/*
 * Holds the state of a light's page and decides what each event changes and sends. A reading
 * updates what is known of the light and of the kettle around it. Switching, painting and setting
 * the time go through changeSetting, which takes the new values along with the steps that carry
 * them out. The steps for switching depend on which light it is, named in the traits.
 */
import {changeSetting, createSetting, learn, type Reduce} from '@/entities/appliance';
import {DEFAULT_PICKER_COLOR_HEX} from './lights';
import type {LightingReading} from './read';
import type {ColourScheme} from './scheme';
import {paintSteps, switchSteps} from './steps';
import type {Lighting, LightingTraits} from './types';

type LightingEvent =
  | {type: 'switch'; isOn: boolean}
  | {type: 'paint'; change: Partial<ColourScheme>}
  | {type: 'setChangeTime'; seconds: number};

/**
 * Stands in until the first reading, which brings the kettle's own values and ends the loading.
 */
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
export const reduceLighting: Reduce<Lighting, LightingEvent, LightingTraits, never, LightingReading> = (
  lighting,
  event,
  traits,
) => {
  switch (event.type) {
    case 'link':
      return {state: lighting};
    case 'read': {
      // A reading that failed changes nothing, so a page that has not been read yet goes on
      // loading.
      if (!event.reading) return {state: lighting};
      const {light, ...kettle} = event.reading;
      // Laid over what was known before, so a field that this reading does not carry keeps its
      // value.
      const known = {...lighting.light.known, ...light};
      return {state: {...lighting, ...kettle, isLoading: false, light: learn(lighting.light, known)}};
    }

    case 'switch': {
      const {isOn} = event;
      // Built from the present state, since starting the light also sends the water's temperature
      // and boiling duration.
      const steps = switchSteps[traits.name](isOn, lighting, traits);
      const {failed, ...outcome} = changeSetting(lighting, 'light', {isOn}, steps);
      // The kettle may have got another program meanwhile: the page tells to wait for its end.
      return {...outcome, failed: lighting => ({...failed(lighting), isReadAgain: true})};
    }
    case 'paint': {
      // Starts from what is shown, not from what the kettle has confirmed. A start colour chosen a
      // moment ago thus goes out again with a new end colour instead of being overwritten by the
      // old one.
      const {startColor, endColor, brightness} = {...lighting.light.shown, ...event.change};
      const scheme = {startColor, endColor, brightness};
      return changeSetting(lighting, 'light', scheme, paintSteps(scheme, traits));
    }
    case 'setChangeTime': {
      const values = {timeSeconds: event.seconds};
      return changeSetting(lighting, 'light', {changeTime: event.seconds}, [
        {send: 'SetNightLightChangeTime', values, needs: 'noError'},
      ]);
    }
  }
};
