import {format} from 'date-fns/format';
import {parse} from 'date-fns/parse';
import {images} from './images';
import type {Pickers} from './types';

export type {DateRequest, PickedImage, Pickers} from './types';

const patterns = {date: 'yyyy-MM-dd', time: 'HH:mm'};

export const pickers: Pickers = {
  date: ({mode, value, minimumDate, maximumDate}) => {
    const text = (date?: Date) => (date ? format(date, patterns[mode]) : '');
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', mode === 'date' ? 'Дата' : 'Время');
    dialog.style.cssText = 'padding: 24px; border: 0; border-radius: 16px';
    dialog.innerHTML =
      '<form method="dialog"><input required> <button formnovalidate>Отмена</button> <button value="ok">OK</button></form>';
    const input = dialog.querySelector('input') as HTMLInputElement;
    Object.assign(input, {type: mode, min: text(minimumDate), max: text(maximumDate), value: text(value)});
    document.body.append(dialog);
    dialog.showModal();
    return new Promise(resolve => {
      dialog.onclose = () => {
        dialog.remove();
        resolve(dialog.returnValue ? parse(input.value, patterns[mode], value) : undefined);
      };
    });
  },
  images,
};
