import {showDialog} from '../show-dialog';
import type {Alert, AlertButton} from './types';

export type {AlertButton} from './types';

/**
 * A dialog element in the page's top layer, so that it lies over every screen as the phone's does. Whoever goes back from
 * it has given the answer that does nothing, if there is one.
 */
export const alert: Alert = (
  title,
  message,
  buttons = [{text: 'OK'}],
  {isCancelable = buttons.some(({onPress}) => !onPress), onDismiss} = {},
) => {
  const dialog = element('dialog', '');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const menu = element('menu', '');
  menu.append(...buttons.map(button => pressable(button, dialog)));
  dialog.append(element('h2', title), ...(message ? [element('p', message)] : []), menu);
  dialog.oncancel = event => (isCancelable ? onDismiss?.() : event.preventDefault());
  showDialog(dialog);
};

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string) =>
  Object.assign(document.createElement(tag), {textContent: text});

const pressable = ({text, style = 'default', onPress}: AlertButton, dialog: HTMLDialogElement) => {
  const button = element('button', text);
  button.className = style;
  button.onclick = () => {
    dialog.close();
    onPress?.();
  };
  return button;
};
