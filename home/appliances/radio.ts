/*
 * Keeps a tuner and nine stored stations and answers radio orders on them. A search has no timer:
 * it notes when it will be over, and the first `GetFullRadio` from that moment on moves the tuner.
 */
import type {Clock} from '../clock';
import type {Values} from '../cloud/catalogue/layout';

const OFF = 0;
const ON = 1;
const SEARCH = 2;

const SEARCH_MS = 3000;

/** What can be heard at the home. */
const onAir = [
  {radioFrequencyInteger: 87, radioFrequencyDecimal: 5},
  {radioFrequencyInteger: 101, radioFrequencyDecimal: 2},
  {radioFrequencyInteger: 104, radioFrequencyDecimal: 8},
];

/** The radio of a multicooker, with its nine stations. */
export const createRadio = (clock: Clock) => {
  const tuner = {radioState: OFF, radioStation: 0, radioVolume: 5, ...onAir[0]};
  // The first three start on what is on air, the others on 76 plus their index: index 3 gets 79.0.
  const stations = Array.from({length: 9}, (_, index) => ({
    radioStation: index,
    ...(onAir[index] ?? {radioFrequencyInteger: 76 + index, radioFrequencyDecimal: 0}),
  }));
  let foundAt = 0;

  const play = (values: object) => void Object.assign(tuner, values, {radioState: ON});
  const end = () => {
    if (tuner.radioState !== SEARCH || clock.now() < foundAt) return;
    // Only the integer parts are compared, and `onAir` must stay in rising order: 87 leads to 101,
    // while 104 finds nothing, and the -1 becomes 0, back to 87.5.
    const next = onAir.findIndex(
      station => station.radioFrequencyInteger > (tuner.radioFrequencyInteger ?? 0),
    );
    play(onAir[Math.max(0, next)] ?? {});
  };

  return {
    tuner,
    stations,
    obey: {
      GetFullRadio: () => {
        end();
        return {...tuner} as Values;
      },
      GetSavedFrequency: ({radioStation}: Values) => stations[Number(radioStation)],
      StartRadiowithRadioFrequency: play,
      StartRadiowithRadioStation: ({radioStation}: Values) => play(stations[Number(radioStation)] ?? {}),
      SaveRadioStation: (values: Values) => {
        // An unknown station number writes to a throwaway object, so nothing is saved or thrown.
        Object.assign(stations[Number(values.radioStation)] ?? {}, values);
        return undefined;
      },
      SetRadioVolume: (values: Values) => void Object.assign(tuner, values),
      StartRadioAutoSearch: () => {
        tuner.radioState = SEARCH;
        foundAt = clock.now() + SEARCH_MS;
        return undefined;
      },
      StopRadioAutoSearch: () => play({}),
      StopRadio: () => {
        tuner.radioState = OFF;
        return undefined;
      },
    },
  };
};
