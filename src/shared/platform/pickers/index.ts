import {images} from './images';
import type {Pickers} from './types';

export type {PickedImage} from './types';

export const pickers: Pickers = {
  date: async request => {
    const {DateTimePickerAndroid} = await import('@react-native-community/datetimepicker');
    return new Promise((resolve, reject) =>
      DateTimePickerAndroid.open({
        ...request,
        is24Hour: true,
        onValueChange: (_event, date) => resolve(date),
        onDismiss: () => resolve(undefined),
        onError: reject,
      }),
    );
  },
  images,
};
