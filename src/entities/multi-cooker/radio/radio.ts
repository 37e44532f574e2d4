import {type ApplianceEvent, become, type Codes, nameOfCode, type Outcome} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropNumber} from '@/shared/lib/props';
import type {MultiCookerRadioState} from '../codes';
import {frequencyOf, splitRadioFrequency} from './frequency';
import type {RadioStation} from './stations';

/** The radio as its page knows it. */
export type Radio = {
  status: MultiCookerRadioState;
  isLoading: boolean;
  /** The one that was chosen last; the frequency may be another by now. */
  stationId: number;
  frequency: string;
  /** From 0 to 15. */
  volume: number;
};

export type RadioModel = {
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

export const newRadio: Radio = {status: 'OFF', isLoading: true, stationId: 0, frequency: '0', volume: 0};

/** The rules of the radio's page. */
export const reduceRadio = (
  radio: Radio,
  event: RadioEvent | ApplianceEvent,
  model: RadioModel,
): Outcome<Radio, Memory> => {
  const order = (
    send: string,
    values: Record<string, number> | undefined,
    done: (radio: Radio) => Outcome<Radio, Memory>,
  ): Outcome<Radio, Memory> => ({state: radio, steps: [{send, values, needs: 'success'}], done});
  const tune = (frequency: string, change: Partial<Radio>) =>
    order('StartRadiowithRadioFrequency', splitRadioFrequency(frequency), radio => ({
      state: {...radio, frequency, ...change},
    }));

  switch (event.type) {
    case 'link':
      return {state: radio};
    case 'read':
      return {state: event.reading ? read(radio, event.reading, model) : radio};

    case 'start':
      return tune(radio.frequency, {status: 'ON'});
    case 'tune':
      return tune(event.frequency, {});
    case 'stop':
      return order('StopRadio', undefined, become('OFF'));
    case 'search':
      return order('StartRadioAutoSearch', undefined, become('SEARCH'));
    case 'endSearch':
      return order('StopRadioAutoSearch', undefined, become('ON'));
    case 'setVolume': {
      const {volume} = event;
      return order('SetRadioVolume', {radioVolume: volume}, radio => ({state: {...radio, volume}}));
    }

    case 'select': {
      const {frequency} = model.stations.find(({stationId}) => stationId === event.stationId) ?? {};
      return select(radio, event.stationId, frequency);
    }
    case 'save': {
      const {stationId} = event;
      const {frequency} = radio;
      const values = {radioStation: stationId, ...splitRadioFrequency(frequency)};
      return order('SaveRadioStation', values, radio => ({
        ...select(radio, stationId, frequency),
        remember: {stationId, frequency},
      }));
    }
  }
};

const select = (radio: Radio, stationId: number, frequency?: string): Outcome<Radio, Memory> =>
  stationId === radio.stationId
    ? {state: radio}
    : {
        state: radio,
        steps: [{send: 'StartRadiowithRadioStation', values: {radioStation: stationId}, needs: 'success'}],
        done: radio => ({state: {...radio, stationId, frequency: frequency || radio.frequency}}),
      };

/** An answer without a frequency tells nothing. */
const read = (radio: Radio, reply: Partial<Reply>, {multiCookerRadioStateMap}: RadioModel): Radio => {
  const frequency = frequencyOf(reply);
  if (!frequency) return radio;
  return {
    status: nameOfCode(multiCookerRadioStateMap, getPropNumber(reply, 'radioState')) ?? 'OFF',
    isLoading: false,
    stationId: getPropNumber(reply, 'radioStation', radio.stationId),
    frequency,
    volume: getPropNumber(reply, 'radioVolume', radio.volume),
  };
};

/** What plays is kept under no station, and can be. */
export const canSave = ({status, ...radio}: Radio, stations: RadioStation[]) =>
  status === 'ON' &&
  !stations.some(({stationId, frequency}) => stationId === radio.stationId && frequency === radio.frequency);
