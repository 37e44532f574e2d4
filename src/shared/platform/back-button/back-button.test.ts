/*
 * Plays a browser tab in memory and checks the app's back button against it. `openTab` puts a
 * history and a turn listener of its own on `window`, then lets `backButton` follow a small stack
 * of screens. The cases open screens by presses, turn the browser's button and compare what shows.
 * Handlers live in the module and outlast a test, so whoever adds one here must also take it away.
 */
import {backButton} from './index.web';

test.each<[string, (tab: Tab) => void, string[]]>([
  [
    'each press goes one screen back, and the last one leaves',
    () => {},
    ['rooms', 'settings', 'main', 'gone'],
  ],
  ['after the app’s own way back to the main screen one press leaves', tab => tab.openAnew('main'), ['gone']],
  [
    'what the Forward button leads to has gone: a way back is left',
    tab => tab.turn(1),
    ['rooms', 'settings'],
  ],
])('%s', (_, act, shown) => {
  const tab = openTab();
  for (const screen of ['settings', 'rooms', 'kitchen']) tab.press(() => tab.open(screen));
  act(tab);
  expect(shown.map(() => tab.turn(-1))).toEqual(shown);
});

test('a screen that only its own buttons leave stays, however often the button is pressed', () => {
  const tab = openTab();
  tab.press(() => tab.open('result'));
  // The handler counts as one more step back, so a second entry is made. Each turn falls from 2 to
  // 1, the handler answers true, and the app travels forward to 2 again.
  const leave = backButton.onPress(() => true);
  expect([1, 2, 3].map(() => tab.turn(-1))).toEqual(['result', 'result', 'result']);
  leave();
  expect(tab.turn(-1)).toBe('main');
});

type Tab = ReturnType<typeof openTab>;

/** As in Chromium, whose buttons pass over all entries of a page that made one since the last turn without a press. */
function openTab() {
  let entries: unknown[] = ['the page before', null];
  let present = 1;
  let isPressed = false;
  let arePassedOver = false;
  let travels: number[] = [];
  let stack = ['main'];
  let hearChange = () => {};
  let hearTurn = () => {};
  const show = (screens: string[]) => {
    stack = screens;
    hearChange();
  };
  const travel = (way: number) => {
    if (present + way in entries) present += way;
    // At 0 another page is showing, and the app hears nothing more.
    if (present > 0) hearTurn();
    const [next, ...others] = travels;
    travels = others;
    if (next) travel(next);
  };
  Object.assign(window, {
    history: {
      get state() {
        return entries[present];
      },
      pushState: (state: unknown) => {
        // An entry made with no press since the last turn spoils them all, until the next press.
        arePassedOver ||= !isPressed;
        present += 1;
        entries = [...entries.slice(0, present), state];
      },
      // A travel waits until the listener has returned, as in a browser. After `openAnew('main')`
      // the first turn goes from 3 to 2, and the app then asks for -3, which leaves it.
      go: (way: number) => void travels.push(way),
    },
    addEventListener: (_: string, listener: () => void) => {
      hearTurn = listener;
    },
    removeEventListener: () => {},
  });
  backButton.follow({
    getState: () => ({index: 0, routes: [{state: {index: stack.length - 1, routes: stack.map(() => ({}))}}]}),
    canGoBack: () => stack.length > 1,
    goBack: () => show(stack.slice(0, -1)),
    addListener: (_, listener) => {
      hearChange = listener;
      return () => {};
    },
  });
  return {
    press: (act: () => void) => {
      isPressed = true;
      arePassedOver = false;
      act();
    },
    open: (screen: string) => show([...stack, screen]),
    openAnew: (screen: string) => show([screen]),
    /** The browser's own button: back (-1) or forward (1). Tells what shows then. */
    turn: (way: 1 | -1) => {
      isPressed = false;
      // From place 4 a passed-over turn back goes by -4, right out of the app.
      travel(arePassedOver ? way * present : way);
      return present > 0 ? stack.at(-1) : 'gone';
    },
  };
}
