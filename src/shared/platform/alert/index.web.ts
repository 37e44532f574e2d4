import type {Alert, AlertButton} from './types';

export type {AlertButton} from './types';

/** A dialog element in the page's top layer, so that it lies over every screen as the phone's does. */
export const alert: Alert = (
  title,
  message,
  buttons = [{text: 'OK'}],
  {isCancelable = false, onDismiss} = {},
) => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.cssText =
    'box-sizing: border-box; max-width: min(328px, 100% - 32px); padding: 24px; border: 0; border-radius: 16px; font: 14px Montserrat-Medium, sans-serif';
  dialog.append(
    line('h2', title),
    line('p', message ?? ''),
    ...buttons.map(button => pressable(button, dialog)),
  );
  dialog.oncancel = event => (isCancelable ? onDismiss?.() : event.preventDefault());
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
};

const line = (tag: string, text: string) => {
  const element = document.createElement(tag);
  element.textContent = text;
  element.style.cssText = tag === 'h2' ? 'margin: 0; font-size: 16px' : 'white-space: pre-line';
  return element;
};

const pressable = ({text, onPress}: AlertButton, dialog: HTMLDialogElement) => {
  const button = document.createElement('button');
  button.textContent = text;
  button.style.cssText = 'padding: 8px 12px; border: 0; background: none; color: #E40521; font: inherit';
  button.onclick = () => {
    dialog.close();
    onPress?.();
  };
  return button;
};
