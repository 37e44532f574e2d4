import {Alert, AppState} from 'react-native';
import {alert} from '.';

/**
 * The listener was registered while the imports loaded, so it is picked up here once, for all the
 * tests.
 */
const [[, tellState] = []] = jest.mocked(AppState.addEventListener).mock.calls;

const become = (state: 'active' | 'background') => {
  AppState.currentState = state;
  tellState?.(state);
};

/** As on Android: a question takes the place of the one before, and none is shown while the app is away. */
const useDialogs = () => {
  let shown: Parameters<typeof Alert.alert> | undefined;
  jest.spyOn(Alert, 'alert').mockImplementation((...question) => {
    // A question asked while away is dropped without any callback, so the caller isn't told.
    if (AppState.currentState === 'background') return;
    const before = shown;
    shown = question;
    before?.[3]?.onDismiss?.();
  });
  return {
    title: () => shown?.[0],
    press: (text: string) => {
      const button = shown?.[2]?.find(other => other.text === text);
      // Cleared before the handler runs, so that a question asked by the handler isn't wiped out.
      shown = undefined;
      button?.onPress?.();
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  // Tests assign this directly, and restoreAllMocks doesn't undo an assignment.
  AppState.currentState = 'active';
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the second tap of a double tap deletes nothing: the question comes again, and holds once it is read', () => {
  const dialogs = useDialogs();
  const onPress = jest.fn();
  alert('Удалить запись?', '', [{text: 'Удалить', style: 'destructive', onPress}]);
  // At 320 ms the press still comes too soon. The dialog has closed all the same, so the question
  // has to be asked anew.
  jest.advanceTimersByTime(320);
  dialogs.press('Удалить');
  expect(onPress).not.toHaveBeenCalled();
  expect(dialogs.title()).toBe('Удалить запись?');
  jest.advanceTimersByTime(500);
  dialogs.press('Удалить');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(dialogs.title()).toBeUndefined();
});

test('a question waits until the one before is answered, and the same is asked once', () => {
  const dialogs = useDialogs();
  const onDismiss = jest.fn();
  alert('Выйти?', '', [{text: 'Да'}], {onDismiss});
  alert('Выйти?', '', [{text: 'Да'}]);
  alert('Готово');
  expect(dialogs.title()).toBe('Выйти?');
  dialogs.press('Да');
  expect(dialogs.title()).toBe('Готово');
  dialogs.press('OK');
  expect(dialogs.title()).toBeUndefined();
  // The first was answered by a button. Had "Готово" taken its place instead of waiting, the fake
  // would have called onDismiss.
  expect(onDismiss).not.toHaveBeenCalled();
});

test.each([
  ['while the app is away', 'background'],
  ['as it leaves', 'active'],
] as const)('a question that comes %s is shown on return, and stays', (_when, state) => {
  const dialogs = useDialogs();
  const onPress = jest.fn();
  // Set without telling the listener. In the "active" case the app still believes it is in front,
  // while the dialog call just below is swallowed once.
  AppState.currentState = state;
  // The native side may know already that the app is away.
  if (state === 'active') jest.mocked(Alert.alert).mockImplementationOnce(() => undefined);
  alert('Ошибка подключения', '', [{text: 'OK', onPress}]);
  jest.advanceTimersByTime(1000); // a busy app hears of it late
  become('background');
  jest.advanceTimersByTime(60_000);
  expect(dialogs.title()).toBeUndefined();
  become('active');
  jest.advanceTimersByTime(1000);
  // A second trip away, after the question has been up for a second, must neither lose it nor
  // leave another copy behind the one pressed.
  become('background');
  become('active');
  dialogs.press('OK');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(dialogs.title()).toBeUndefined();
});
