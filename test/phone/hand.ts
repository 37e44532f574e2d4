import {setTimeout as pause} from 'node:timers/promises';
import {READING_MS} from '../press';
import type {Phone} from './start-phone';
import {allOf, type View} from './views';

/** None is too long for a machine that happens to be busy. */
const PATIENCE_MS = 30_000;

/** What a person does with the phone. Each of these first waits until it can be done. */
export const createHand = ({views, complaints, questions, emit}: Phone) => {
  const texts = () =>
    views
      .onTop()
      .filter(({kind}) => kind === 'RCTText')
      .map(textOf);

  /** Waits until there is something, and says what was there in its place. */
  const until = async <T>(look: () => T | undefined | false, name = String(look)): Promise<T> => {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end; await pause(20)) {
      if (complaints.length > 0) throw new Error(complaints.join('\n'));
      const found = look();
      if (found) return found;
    }
    throw new Error(`Never came: ${name}\nThe phone shows: ${texts().join(' | ')}`);
  };

  /** The last one: what is laid over the page comes after it. A row's name begins with its title. */
  const button = (name: string) => until(() => views.onTop().findLast(isButton(name)), name);
  const touch = (view: View) => {
    const finger = {identifier: 0, target: view.tag, timestamp: performance.now(), pageX: 1, pageY: 1};
    views.tell(view, 'topTouchStart', {...finger, touches: [finger], changedTouches: [finger]});
    views.tell(view, 'topTouchEnd', {...finger, touches: [], changedTouches: [finger]});
  };
  const press = async (name: string) => touch(await button(name));

  return {
    until,
    says: (text: string) => until(() => texts().includes(text), text),
    press,
    /** For a button that has just changed its meaning: it ignores whoever has not had the time to read it. */
    readAndPress: async (name: string) => {
      await button(name);
      await pause(READING_MS);
      await press(name);
    },
    type: async (field: string, text: string) => {
      const view = await until(() => views.onTop().findLast(isField(field)), field);
      views.tell(view, 'topFocus');
      views.tell(view, 'topChange', {text, eventCount: 1});
      views.tell(view, 'topBlur');
    },
    /** Answers a question of the system. */
    answer: async (button: string) => {
      const question = await until(() => questions.shift(), button);
      await pause(READING_MS);
      question.press(button);
    },
    back: () => emit('hardwareBackPress', null),
    /** Puts the phone into the pocket, and takes it out again. */
    pocket: async (ms: number) => {
      emit('appStateDidChange', {app_state: 'background'});
      await pause(ms);
      emit('appStateDidChange', {app_state: 'active'});
    },
  };
};

export type Hand = ReturnType<typeof createHand>;

const textOf = (view: View) =>
  [...allOf([view])].map(({kind, props}) => (kind === 'RCTRawText' ? props.text : '')).join('');

const isButton = (name: string) => (view: View) => {
  const {accessibilityRole, accessibilityLabel, accessibilityState} = view.props;
  if (!accessibilityRole || (accessibilityState as {disabled?: boolean})?.disabled) return false;
  return new RegExp(`^${name}`).test(String(accessibilityLabel ?? textOf(view)));
};

const isField =
  (name: string) =>
  ({kind, props}: View) =>
    kind === 'AndroidTextInput' && [props.accessibilityLabel, props.placeholder].includes(name);
