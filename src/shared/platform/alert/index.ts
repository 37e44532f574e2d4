import {Alert as native, Platform} from 'react-native';
import {foreground} from '../foreground';
import type {Alert, AlertButton} from './types';

export type {AlertButton} from './types';

/** Nobody reads a question sooner. */
const READING_MS = 500;

/** Android drops a question for the next one, and whatever comes while the app is away: so the first is shown, the rest wait. */
const questions: {text: string; show: () => void}[] = [];

/** When the first of them was shown. */
let shownAt: number | undefined;

const isUnread = () => shownAt !== undefined && performance.now() - shownAt < READING_MS;

const showFirst = () => {
  const [first] = questions;
  if (!first || shownAt !== undefined || !foreground.isInFront()) return;
  shownAt = performance.now();
  first.show();
};

const showAgain = () => {
  shownAt = undefined;
  showFirst();
};

// One that Android was to show as the app left the front may be lost, and would hold up all others: it comes again.
foreground.onChange(Platform.OS === 'android' ? showAgain : showFirst);

export const alert: Alert = (
  title,
  message = '',
  buttons = [{text: 'OK'}],
  {isCancelable = false, onDismiss} = {},
) => {
  const text = `${title}\n${message}`;
  if (questions.some(other => other.text === text)) return onDismiss?.(); // a double tap asks twice
  const show = () => {
    const turn = shownAt;
    const end = (react?: () => void) => {
      if (turn !== shownAt) return; // it has been shown again since
      questions.shift();
      showAgain();
      react?.();
    };
    const pressable = ({onPress, ...button}: AlertButton) => ({
      ...button,
      // The second tap of a double tap may meet the button that deletes: then the question comes again.
      onPress: () => (button.style === 'destructive' && isUnread() ? showAgain() : end(onPress)),
    });
    native.alert(title, message, buttons.map(pressable), {
      cancelable: isCancelable,
      onDismiss: () => end(onDismiss),
    });
  };
  questions.push({text, show});
  showFirst();
};
