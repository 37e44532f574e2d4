import {format} from 'date-fns/format';
import {showDialog} from '../show-dialog';
import {images} from './images';
import type {Pickers} from './types';

export type {PickedImage} from './types';

export const pickers: Pickers = {
  date: ({mode, value, minimumDate, maximumDate}) => {
    const moment = {date: dayOf(value), time: format(value, 'HH:mm')};
    const dialog = document.createElement('dialog');
    const label = mode === 'date' ? 'Дата' : 'Время';
    dialog.setAttribute('aria-label', label);
    dialog.innerHTML =
      '<form method="dialog"><input required><menu><button type="button">Отмена</button><button value="ok">OK</button></menu></form>';
    const input = dialog.querySelector('input') as HTMLInputElement;
    const cancel = dialog.querySelector('button') as HTMLButtonElement;
    cancel.onclick = () => dialog.close(); // it doesn't submit, or Enter would press it
    // As on the phone, a time of day has no bounds.
    const bounds = mode === 'date' && {min: dayOf(minimumDate), max: dayOf(maximumDate)};
    Object.assign(input, {type: mode, ...bounds, value: moment[mode], ariaLabel: label});
    showDialog(dialog);
    return new Promise(resolve => {
      dialog.onclose = () => {
        moment[mode] = input.value;
        resolve(dialog.returnValue ? new Date(`${moment.date}T${moment.time}`) : undefined);
      };
    });
  },
  images,
};

const dayOf = (date?: Date) => (date ? format(date, 'yyyy-MM-dd') : '');
