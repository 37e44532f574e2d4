/*
 * Runs the browser's `screen` against a fake page whose locks can be counted. `leave` and
 * `comeBack` change the page's visibility and send the event that `keepAwake` listens to, while
 * the fake browser takes one turn of the event loop to answer. How long a test waits between these
 * steps decides whether a lock is already held, still being asked for, or refused.
 */
import {screen} from './index.web';

/** A page, and a browser that gives it locks as long as it is seen. */
const openPage = () => {
  const page = Object.assign(new EventTarget(), {visibilityState: 'visible'});
  const locks = new Set<object>();
  const browser = {isRefusing: false};
  const request = async () => {
    // The answer depends on the page as it is after this wait, not as it was when the lock was
    // asked for.
    await settled();
    if (browser.isRefusing || page.visibilityState === 'hidden') throw new Error('NotAllowedError');
    const release = async () => {
      lock.released = true;
      locks.delete(lock);
    };
    const lock = {released: false, release};
    locks.add(lock);
    // `released` is set while the event is still being sent, so the check that `ask` has queued by
    // then sees a lost lock and requests another.
    page.addEventListener('visibilitychange', release, {once: true});
    return lock;
  };
  // `configurable` lets the next `openPage` define both again.
  Object.defineProperty(globalThis, 'document', {value: page, configurable: true});
  Object.defineProperty(globalThis, 'navigator', {value: {wakeLock: {request}}, configurable: true});
  const show = (visibilityState: string) => {
    Object.assign(page, {visibilityState});
    page.dispatchEvent(new Event('visibilitychange'));
  };
  return {locks, browser, leave: () => show('hidden'), comeBack: () => show('visible')};
};

const settled = () => new Promise(setImmediate);
const answered = async () => {
  for (let times = 0; times < 5; times += 1) await settled();
};

test.each([
  ['after a look at another tab', answered],
  ['when the page is left while the browser is being asked', settled],
  ['when the page was left and seen again before that', async () => undefined],
])('the display is kept lit by one lock %s, and by none once nobody needs it', async (_when, wait) => {
  const {locks, leave, comeBack} = openPage();
  const stop = screen.keepAwake();
  await wait();
  leave();
  await wait();
  comeBack();
  await answered();
  expect(locks.size).toBe(1);
  stop();
  // A listener that outlived `stop` would fetch a new lock here.
  leave();
  comeBack();
  await answered();
  expect(locks.size).toBe(0);
});

test('a lock that comes when nobody needs it any more is given back', async () => {
  const {locks} = openPage();
  // Stopped before the browser has answered: the release waits on the promise of the lock.
  screen.keepAwake()();
  await answered();
  expect(locks.size).toBe(0);
});

test('a browser that refused is asked again after a look away', async () => {
  const {locks, browser, leave, comeBack} = openPage();
  browser.isRefusing = true;
  screen.keepAwake();
  await answered();
  browser.isRefusing = false;
  leave();
  comeBack();
  await answered();
  expect(locks.size).toBe(1);
});
