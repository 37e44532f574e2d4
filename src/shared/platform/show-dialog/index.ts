import {backButton} from '../back-button';

/** Lays a dialog over the browser's page until it is closed. "Back" asks it to, as Escape does. */
export const showDialog = (dialog: HTMLDialogElement) => {
  document.body.append(dialog);
  dialog.showModal();
  const forget = backButton.onPress(() => {
    dialog.requestClose();
    return true;
  });
  dialog.addEventListener('close', () => {
    forget();
    dialog.remove();
  });
};
