/*
 * Runs the radio's rules, the store of stations and the reading of them with no appliance at hand.
 * Answers are plain objects put through the reducer, and an order is carried on by calling the
 * outcome's own `done` or `failed`, where a link would do so. In the fixtures station 1 is chosen
 * and 100.0 plays, while station 1 is stored with 104.8; several tests rest on that difference.
 * The store test works on the real module-level store, so each of its updates builds on the one
 * before.
 */
import type {Link} from '@/entities/link';
import {MULTICOOKER_RADIO_STATE_DEFAULT} from '../codes';
import {splitRadioFrequency} from './frequency';
import {canSave, newRadio, type RadioEvent, reduceRadio} from './radio';
import {$radioStore, readStations, updateRadioStation, updateRadioStations} from './stations';

const playing = {
  radioState: 1,
  radioStation: 1,
  radioFrequencyInteger: 100,
  radioFrequencyDecimal: 0,
  radioVolume: 5,
};

const traits = {
  multiCookerRadioStateMap: MULTICOOKER_RADIO_STATE_DEFAULT,
  stations: [
    {stationId: 1, name: '', frequency: '104.8'},
    {stationId: 2, name: '', frequency: '87.5'},
  ],
};

const read = (reading: object, radio = newRadio) => reduceRadio(radio, {type: 'read', reading}, traits).state;

/** An order that the radio obeys: what goes out, and what the page shows then. */
const obey = (event: RadioEvent, radio = read(playing)) => {
  // Acts as if each order succeeds: `done` gets the state that the last outcome left and may bring
  // further steps, until an outcome has no `done`.
  let outcome = reduceRadio(radio, event, traits);
  const sent: unknown[] = [];
  const kept: unknown[] = [];
  for (;;) {
    if (outcome.remember) kept.push(outcome.remember);
    sent.push(...(outcome.steps ?? []).map(({send}) => send));
    if (!outcome.done) return {sent, kept, radio: outcome.state};
    outcome = outcome.done(outcome.state);
  }
};

test('a frequency reads back as the text that was set', () => {
  for (const frequency of ['76.0', '100.0', '104.8']) {
    // "100.0" goes out as 100 and 0 and has to come back with its ".0", because frequencies are
    // compared as text.
    const reading = {...playing, ...splitRadioFrequency(frequency)};
    expect(read(reading).tuning.shown.frequency).toBe(frequency);
  }
});

test('an answer without a frequency changes nothing', () => {
  const radio = read(playing);
  // `toBe` asks for the very same object, not an equal copy.
  expect(read({radioState: 0}, radio)).toBe(radio);
  expect(read({}, radio)).toBe(radio);
});

test('what plays can be kept under any station, and is the chosen one then', () => {
  const radio = read(playing);
  expect(canSave(radio, traits.stations)).toBe(true);
  expect(canSave({...radio, status: 'SEARCH'}, traits.stations)).toBe(false);

  const saved = obey({type: 'save', stationId: 2});
  expect(saved.sent).toEqual(['SaveRadioStation', 'StartRadiowithRadioStation']);
  expect(saved.kept).toEqual([{stationId: 2, frequency: '100.0'}]);
  expect(saved.radio.tuning.known).toMatchObject({stationId: 2, frequency: '100.0'});
  // Station 1 is the chosen one already, so keeping the frequency there needs no order to play it.
  expect(obey({type: 'save', stationId: 1}).sent).toEqual(['SaveRadioStation']);

  expect(obey({type: 'select', stationId: 1}).sent).toEqual([]);
  expect(obey({type: 'select', stationId: 2}).radio.tuning.known).toMatchObject({
    stationId: 2,
    frequency: '87.5',
  });
});

test('whoever switches the radio off while it keeps a station has it silent: nothing follows its answer', () => {
  const {state, done} = reduceRadio(read(playing), {type: 'save', stationId: 2}, traits);
  expect(done?.(state)).not.toHaveProperty('steps');
});

test('what is chosen shows at once, and is taken back when the radio refuses it', () => {
  const radio = read(playing);
  const events: RadioEvent[] = [
    {type: 'tune', frequency: '88.1'},
    {type: 'setVolume', volume: 9},
    {type: 'select', stationId: 2},
  ];
  const chosen = [{frequency: '88.1'}, {volume: 9}, {stationId: 2, frequency: '87.5'}];
  for (const [index, event] of events.entries()) {
    const {state, failed} = reduceRadio(radio, event, traits);
    expect(state.tuning.shown).toEqual({...radio.tuning.shown, ...chosen[index]});
    // An answer that still tells the old values, coming while the order is under way, must not
    // undo the choice on the page.
    expect(read(playing, state).tuning.shown).toEqual(state.tuning.shown);
    expect(failed?.(state).state).toEqual(radio);
  }
});

test('a person names the stations, and the appliance tells their frequencies', async () => {
  const deviceId = 'cooker';
  const stations = () => $radioStore.getState()[deviceId]?.stations;
  updateRadioStations({deviceId, stations: [0, 1].map(stationId => ({stationId, frequency: '87.5'}))});
  updateRadioStation({deviceId, stationId: 1, name: 'Джаз'});
  // This list has no station 0, so that one goes; station 1 gets its new frequency and keeps its
  // name.
  updateRadioStations({deviceId, stations: [{stationId: 1, frequency: '104.8'}]});
  expect(stations()).toEqual([{stationId: 1, name: 'Джаз', frequency: '104.8'}]);
  updateRadioStation({deviceId, stationId: 4, frequency: '76.0'});
  expect(stations()?.at(-1)).toEqual({stationId: 4, name: '', frequency: '76.0'});
});

test('stations count only if all of them are told', async () => {
  const answering = (count: number) => {
    const send = async (_: string, {radioStation}: {radioStation: number}) =>
      radioStation < count ? {...playing, radioStation} : {};
    return {send} as unknown as Link;
  };
  // With 8 answers the slots 0 to 7 are told and slot 8 gets an empty object, which voids the
  // whole list.
  expect(await readStations(answering(8))).toBeNull();
  expect(await readStations(answering(9))).toHaveLength(9);
});
