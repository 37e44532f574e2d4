/*
 * Lets the browser pick a day, a time of day or pictures. `date` builds a small form in a dialog
 * and answers when that closes; `images` presses a hidden file field and answers once files are
 * chosen or the choice is cancelled.
 */
import {format} from 'date-fns/format';
import {showDialog} from '../show-dialog';
import type {PickedImage, Pickers} from './types';

export type {PickedImage} from './types';

export const pickers: Pickers = {
  date: ({mode, value, minimumDate, maximumDate}) => {
    // Only the half that `mode` names is replaced on closing. With 2024-05-01 08:30 and a chosen
    // time of 09:15, the answer is 2024-05-01T09:15, read as local time.
    const moment = {date: dayOf(value), time: format(value, 'HH:mm')};
    const dialog = document.createElement('dialog');
    const label = mode === 'date' ? 'Дата' : 'Время';
    dialog.setAttribute('aria-label', label);
    dialog.innerHTML =
      '<form method="dialog"><input required><menu><button type="button">Отмена</button><button value="ok">OK</button></menu></form>';
    const input = dialog.querySelector('input') as HTMLInputElement;
    // This finds the first button of the markup, so the one that cancels has to stay before OK.
    const cancel = dialog.querySelector('button') as HTMLButtonElement;
    cancel.onclick = () => dialog.close(); // it doesn't submit, or Enter would press it
    // As on the phone, a time of day has no bounds.
    const bounds = mode === 'date' && {min: dayOf(minimumDate), max: dayOf(maximumDate)};
    Object.assign(input, {type: mode, ...bounds, value: moment[mode], ariaLabel: label});
    showDialog(dialog);
    return new Promise(resolve => {
      dialog.onclose = () => {
        moment[mode] = input.value;
        // Only OK submits the form and leaves a return value; a dialog closed otherwise answers
        // undefined.
        resolve(dialog.returnValue ? new Date(`${moment.date}T${moment.time}`) : undefined);
      };
    });
  },
  // Safari opens the dialog only during a press: nothing may be waited for before.
  images: () => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: 'image/*',
      multiple: true,
      hidden: true,
    });
    document.body.append(input);
    input.click();
    return new Promise(resolve => {
      const end = () => {
        input.remove();
        resolve(Array.from(input.files ?? [], toImage));
      };
      input.onchange = end;
      input.oncancel = end;
    });
  },
};

const toImage = (file: File): PickedImage => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  size: file.size,
  mime: file.type,
});

const dayOf = (date?: Date) => (date ? format(date, 'yyyy-MM-dd') : '');
