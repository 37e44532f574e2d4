/*
 * Turns what a person does on the radio's page, and what the appliance answers, into the next
 * state, the steps to send and, after a save, the station to remember. Nothing is sent from here:
 * an outcome only describes its steps, and its `done` says what holds once they have succeeded.
 * Start, stop and search change the status only then, while a new frequency, volume or station
 * shows at once. For that the tuning has two sides, `shown` for the page and `known` for what has
 * been learnt from the appliance.
 */
import {
  type ApplianceEvent,
  become,
  type Codes,
  changeSetting,
  createSetting,
  learn,
  nameOfCode,
  type Outcome,
  type Setting,
  type Step,
} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropNumber} from '@/shared/lib/props';
import type {MultiCookerRadioState} from '../codes';
import {frequencyOf, splitRadioFrequency} from './frequency';
import type {RadioStation} from './stations';

/** What plays, and how loud. */
type Tuning = {
  /** The one that was chosen last; the frequency may be another by now. */
  stationId: number;
  /**
   * As text with one dot, such as "104.8"; `canSave` compares it with the stored stations letter
   * by letter.
   */
  frequency: string;
  /** From 0 to 15. */
  volume: number;
};

/** The radio as its page knows it. */
export type Radio = {status: MultiCookerRadioState; isLoading: boolean; tuning: Setting<Tuning>};

type RadioTraits = {
  multiCookerRadioStateMap: Codes<MultiCookerRadioState>;
  stations: RadioStation[];
};

export type RadioEvent =
  | {type: 'start' | 'stop' | 'search' | 'endSearch'}
  | {type: 'tune'; frequency: string}
  | {type: 'setVolume'; volume: number}
  | {type: 'select' | 'save'; stationId: number};

/** What has been saved, under which station. */
type Memory = Pick<RadioStation, 'stationId' | 'frequency'>;

/**
 * What the page has before the first answer. `read` ends the loading only with an answer that has
 * a frequency.
 */
export const newRadio: Radio = {
  status: 'OFF',
  isLoading: true,
  tuning: createSetting({stationId: 0, frequency: '0', volume: 0}),
};

/** The rules of the radio's page. */
export const reduceRadio = (
  radio: Radio,
  event: RadioEvent | ApplianceEvent,
  traits: RadioTraits,
): Outcome<Radio, Memory> => {
  const {shown} = radio.tuning;
  // For orders whose effect is not shown early: the state stays as it is, and `done` makes the new
  // one from the radio as it is when the answer comes.
  const order = (
    send: string,
    values: Record<string, number> | undefined,
    done: (radio: Radio) => Outcome<Radio, Memory>,
  ): Outcome<Radio, Memory> => ({state: radio, steps: [step(send, values)], done});

  switch (event.type) {
    case 'link':
      return {state: radio};
    case 'read':
      return {state: event.reading ? read(radio, event.reading, traits) : radio};

    case 'start':
      return order('StartRadiowithRadioFrequency', splitRadioFrequency(shown.frequency), become('ON'));
    case 'tune': {
      const {frequency} = event;
      return tune(radio, {frequency}, 'StartRadiowithRadioFrequency', splitRadioFrequency(frequency));
    }
    case 'stop':
      return order('StopRadio', undefined, become('OFF'));
    case 'search':
      return order('StartRadioAutoSearch', undefined, become('SEARCH'));
    case 'endSearch':
      return order('StopRadioAutoSearch', undefined, become('ON'));
    case 'setVolume': {
      const {volume} = event;
      return tune(radio, {volume}, 'SetRadioVolume', {radioVolume: volume});
    }

    case 'select': {
      const {stationId} = event;
      // The station that is shown as chosen is not ordered again.
      if (stationId === shown.stationId) return {state: radio};
      const {frequency} = traits.stations.find(station => station.stationId === stationId) ?? {};
      // A station that is not in the list, or has an empty frequency, changes only `stationId`;
      // the shown frequency then stays until an answer tells another.
      return changeSetting(radio, 'tuning', {stationId, ...(frequency && {frequency})}, [play(stationId)]);
    }
    case 'save': {
      const {stationId} = event;
      // Taken now and used again in `done`, so that what is remembered is what was sent, even if
      // the page shows another frequency by then.
      const {frequency} = shown;
      const save = step('SaveRadioStation', {radioStation: stationId, ...splitRadioFrequency(frequency)});
      // Both in one order: whoever switches the radio off meanwhile has it silent.
      const steps = stationId === shown.stationId ? [save] : [save, play(stationId)];
      // `known` is spread first, so the volume stays as it was and only station and frequency are
      // replaced. The outcome has no steps, so nothing more goes out after the save.
      const done = ({tuning, ...radio}: Radio): Outcome<Radio, Memory> => ({
        state: {...radio, tuning: learn(tuning, {...tuning.known, stationId, frequency})},
        remember: {stationId, frequency},
      });
      return {state: radio, steps, done};
    }
  }
};

/** Shows at once what was chosen. */
const tune = (
  radio: Radio,
  change: Partial<Tuning>,
  send: string,
  values: Record<string, number>,
): Outcome<Radio, Memory> => changeSetting(radio, 'tuning', change, [step(send, values)]);

const play = (radioStation: number) => step('StartRadiowithRadioStation', {radioStation});

/**
 * Each order of the radio is built here, so they all ask for `success` in the answer.
 */
const step = (send: string, values?: Record<string, number>): Step => ({send, values, needs: 'success'});

/** An answer without a frequency tells nothing. */
const read = (radio: Radio, reply: Partial<Reply>, {multiCookerRadioStateMap}: RadioTraits): Radio => {
  const frequency = frequencyOf(reply);
  if (!frequency) return radio;
  const {known} = radio.tuning;
  // A state code without a name counts as OFF. A station or volume that the answer leaves out
  // stays as last known, not as shown, so a choice still under way is not taken for a fact.
  return {
    status: nameOfCode(multiCookerRadioStateMap, getPropNumber(reply, 'radioState')) ?? 'OFF',
    isLoading: false,
    tuning: learn(radio.tuning, {
      stationId: getPropNumber(reply, 'radioStation', known.stationId),
      frequency,
      volume: getPropNumber(reply, 'radioVolume', known.volume),
    }),
  };
};

/** What plays is kept under no station, and can be. */
export const canSave = ({status, tuning: {shown}}: Radio, stations: RadioStation[]) =>
  status === 'ON' &&
  !stations.some(({stationId, frequency}) => stationId === shown.stationId && frequency === shown.frequency);
