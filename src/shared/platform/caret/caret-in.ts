/**
 * The place in a text at which as many signs follow as in `rest`, which stood behind the caret. Next to a dash or a bracket
 * that is before it, or else Backspace would never get across, and behind it after a Delete.
 */
export const caretIn = (text: string, rest: string, isForward = false) => {
  const places = Array.from({length: text.length + 1}, (_, place) => place);
  const fitting = places.filter(place => signsOf(text.slice(place)) === signsOf(rest));
  return fitting.at(isForward ? -1 : 0) ?? text.length;
};

const signsOf = (text: string) => text.replace(/[\s()-]/g, '').length;
