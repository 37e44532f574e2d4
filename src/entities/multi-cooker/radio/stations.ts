/*
 * Keeps the radio stations of each device, with the frequencies that the appliance tells and the
 * names that a person gives. `readStations` only returns what it has read; it gets into the store
 * when it is passed to `updateStations`. An update lays its own fields over the station already
 * known, so a list of bare frequencies leaves the names alone.
 */
import {createEvent} from 'effector';
import {useStoreMap} from 'effector-react';
import type {Link} from '@/entities/link';
import {followIds} from '@/shared/lib/appliance-ids';
import {getPropNumber} from '@/shared/lib/props';
import {list, number, orElse, record, recordOf, type Shaped, text} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';
import {frequencyOf} from './frequency';

/** How many frequencies the appliance keeps. It keeps no names. */
const COUNT_STATIONS = 9;

const station = record({stationId: number, name: orElse(text, ''), frequency: orElse(text, '')});

export type RadioStation = Shaped<typeof station>;

type Change = Pick<RadioStation, 'stationId'> & Partial<RadioStation>;

const shape = recordOf(record({stations: list(station)}));

export const updateRadioStation = createEvent<{deviceId: string} & Change>();
export const updateRadioStations = createEvent<{deviceId: string; stations: Change[]}>();

/** The stations of each device. They belong to the phone: signing out keeps them. */
export const $radioStore = createAppStore<Shaped<typeof shape>>(
  {},
  {persist: 'multiCookerRadioStore', shape, shared: true},
)
  .on(updateRadioStation, (devices, {deviceId, ...change}) => {
    // A known station is changed in its place and a new one goes to the end. For a device without
    // stations `every` holds on the empty list, so the first one counts as new.
    const known = devices[deviceId]?.stations ?? [];
    const isNew = known.every(({stationId}) => stationId !== change.stationId);
    const stations = isNew
      ? [...known, merge(known, change)]
      : known.map(station => (station.stationId === change.stationId ? {...station, ...change} : station));
    return {...devices, [deviceId]: {stations}};
  })
  .on(updateRadioStations, (devices, {deviceId, stations}) => {
    // The new list replaces the old one: a station that it does not name is dropped, and the old
    // list only supplies missing fields.
    const known = devices[deviceId]?.stations ?? [];
    return {...devices, [deviceId]: {stations: stations.map(change => merge(known, change))}};
  });

followIds($radioStore);

/**
 * The order of the spreads matters: defaults, then what is known, then the change. A field to be
 * kept must be left out of the change, since an explicit undefined would overwrite it.
 */
const merge = (known: RadioStation[], change: Change): RadioStation => ({
  name: '',
  frequency: '',
  ...known.find(({stationId}) => stationId === change.stationId),
  ...change,
});

/**
 * One shared array, so that a device without stations gets the same reference each time and its
 * page does not render again for nothing.
 */
const none: RadioStation[] = [];

export const useRadio = ({id: deviceId}: {id: string}) => ({
  stations: useStoreMap({
    store: $radioStore,
    keys: [deviceId],
    fn: (devices, [id]) => devices[id]?.stations ?? none,
  }),
  updateStation: (change: Change) => updateRadioStation({deviceId, ...change}),
  updateStations: (stations: Change[]) => updateRadioStations({deviceId, stations}),
});

/** What the appliance keeps, one after the other. Null when it does not tell all of it. */
export const readStations = async (link: Link) => {
  const stations: Change[] = [];
  for (let slot = 0; slot < COUNT_STATIONS; slot += 1) {
    const reply = await link.send('GetSavedFrequency', {radioStation: slot});
    const stationId = getPropNumber(reply, 'radioStation');
    const frequency = reply && frequencyOf(reply);
    // One gap voids all nine. A shorter list would replace the stored one and drop the stations
    // that were not told.
    if (stationId === undefined || !frequency) return null;
    stations.push({stationId, frequency});
  }
  return stations;
};
