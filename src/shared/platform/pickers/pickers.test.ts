/*
 * Checks that `pickers.date` shows a date's own day and hour and hands the same date back,
 * whatever offset the zone had in that year. `useEngineAt` swaps the global `Date` for one with a
 * fixed offset, and `useDialogIn` plays the dialog by real zone rules. The engine has to be set
 * before a test makes its dates.
 */
import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {pickers} from '.';

jest.mock('@react-native-community/datetimepicker', () => ({DateTimePickerAndroid: {open: jest.fn()}}));

/**
 * The fake is built on it, and it is put back after each test.
 */
const Real = Date;

afterEach(() => {
  globalThis.Date = Real;
});

const MINUTE_MS = 60_000;

/** As the phone's engine has it: in all years a zone is as far from UTC as today. */
const useEngineAt = (offset: number) => {
  class Fixed extends Real {
    constructor(...given: [] | [number]) {
      // Several arguments are local parts and are moved to UTC: at 420 minutes, 08:30 is kept as
      // 01:30 UTC. A single timestamp, or none, passes as it is.
      super(...((given.length > 1 ? [Real.UTC(...(given as [number])) - offset * MINUTE_MS] : given) as []));
    }
    getTimezoneOffset = () => -offset;
  }
  for (const part of ['FullYear', 'Month', 'Date', 'Hours', 'Minutes'] as const) {
    Fixed.prototype[`get${part}`] = function () {
      // The way back: 01:30 UTC and 420 minutes read as 08:30.
      return new Real(this.getTime() + offset * MINUTE_MS)[`getUTC${part}`]();
    };
  }
  globalThis.Date = Fixed as DateConstructor;
};

/** Android's dialog: it goes by the zone's history unless it is given another. */
const useDialogIn = (zone: string) => {
  const shown: string[] = [];
  jest.mocked(DateTimePickerAndroid.open).mockImplementation(request => {
    const {value, timeZoneName, onValueChange} = request;
    const [, sign, hours] = /^GMT([+-])0?(\d+):00$/.exec(timeZoneName ?? '') ?? [];
    // The sign turns round in these names: GMT+07:00 becomes Etc/GMT-7, and GMT-04:00 becomes
    // Etc/GMT+4.
    const timeZone = sign ? `Etc/GMT${sign === '+' ? '-' : '+'}${hours}` : zone; // so is GMT+07:00 called here
    shown.push(value.toLocaleString('ru', {timeZone, dateStyle: 'short', timeStyle: 'short'}));
    // Answers with the moment it was given, as if the user had confirmed without a change.
    onValueChange?.({nativeEvent: {timestamp: value.getTime(), utcOffset: 0}}, value);
  });
  return shown;
};

test.each([
  ['Asia/Novosibirsk', 7],
  ['Asia/Barnaul', 7],
  ['Europe/Saratov', 4],
  ['Europe/Astrakhan', 4],
  ['Europe/Ulyanovsk', 4],
  ['Asia/Sakhalin', 11],
  ['Europe/Moscow', 3],
  ['America/New_York', -4],
])('in %s the dialog shows the hours and the day of any year, and hands them back', async (zone, hours) => {
  useEngineAt(hours * 60);
  const shown = useDialogIn(zone);
  const feeding = new Date(2000, 0, 1, 8, 30);
  const birthDate = new Date(1985, 6, 1, 0, 0);
  expect(await pickers.date({mode: 'time', value: feeding})).toEqual(feeding);
  expect(await pickers.date({mode: 'date', value: birthDate, maximumDate: new Date()})).toEqual(birthDate);
  expect(shown).toEqual(['01.01.2000, 08:30', '01.07.1985, 00:00']);
});
