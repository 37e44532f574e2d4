import {caretIn} from './caret-in';
import type {UseSteadyCaret} from './types';

export const useSteadyCaret: UseSteadyCaret = () => keepCaret;

/** The browser moves the caret to the end of whatever is written into a field. */
const keepCaret: ReturnType<UseSteadyCaret> = ({target, nativeEvent}) => {
  const field = target as unknown as HTMLInputElement;
  const {value: typed, selectionEnd: caret} = field;
  const isForward = (nativeEvent as unknown as InputEvent).inputType?.endsWith('Forward');
  // By then the app has written its text, and nothing is drawn yet.
  queueMicrotask(() => {
    if (caret === null || field.value === typed || field !== document.activeElement) return;
    const place = caretIn(field.value, typed.slice(caret), isForward);
    field.setSelectionRange(place, place);
  });
};
