/*
 * Opens Android's date dialog and turns its callbacks into a promise. The value and its bounds go
 * through `toDialog`, the choice comes back through `fromDialog`, both by today's offset.
 */
import {dialogTime} from './dialog-time';
import {images} from './images';
import type {Pickers} from './types';

export type {PickedImage} from './types';

export const pickers: Pickers = {
  date: async ({mode, value, minimumDate, maximumDate}) => {
    const {DateTimePickerAndroid} = await import('@react-native-community/datetimepicker');
    // `getTimezoneOffset` counts minutes behind UTC: seven hours ahead is -420, turned to 420
    // here.
    const {timeZoneName, toDialog, fromDialog} = dialogTime(-new Date().getTimezoneOffset());
    return new Promise((resolve, reject) =>
      DateTimePickerAndroid.open({
        mode,
        value: toDialog(value),
        minimumDate: minimumDate && toDialog(minimumDate),
        maximumDate: maximumDate && toDialog(maximumDate),
        timeZoneName,
        is24Hour: true,
        onValueChange: (_event, moment) => resolve(fromDialog(moment)),
        onDismiss: () => resolve(undefined),
        onError: reject,
      }),
    );
  },
  images,
};
