import {backButton} from '../back-button';

/** How long a dialog takes no touch: the second tap of a double tap answers no question. */
const UNREAD_MS = 350;

/** Lays a dialog over the browser's page until it is closed. "Back" asks it to, as Escape does. */
export const showDialog = (dialog: HTMLDialogElement) => {
  document.body.append(dialog);
  dialog.showModal();
  dialog.style.pointerEvents = 'none';
  setTimeout(() => dialog.style.removeProperty('pointer-events'), UNREAD_MS);
  const forget = backButton.onPress(() => {
    dialog.requestClose();
    return true;
  });
  dialog.addEventListener('close', () => {
    forget();
    dialog.remove();
  });
};
