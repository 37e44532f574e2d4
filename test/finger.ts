import type {Locator, Page} from 'playwright-core';

type Point = {x: number; y: number};

/**
 * Draws a finger over the page, from point to point, and lifts it after a rest; or the system takes it away. A mouse drags,
 * too, but never scrolls: only a finger shows who takes a drag, the page or what lies under it.
 */
export const drawFinger = async (
  page: Page,
  way: Point[],
  restMs = 0,
  end: 'touchEnd' | 'touchCancel' = 'touchEnd',
) => {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | typeof end, ...touchPoints: Point[]) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints});
  for (const [index, point] of way.entries()) await touch(index === 0 ? 'touchStart' : 'touchMove', point);
  await page.waitForTimeout(restMs);
  await touch(end);
  await finger.detach();
};

/** A browser may take a finger's tap for something else, which it never does with a click. */
export const tap = async (page: Page, target: Locator) => {
  const {x, y, width, height} = (await target.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  await drawFinger(page, [{x: x + width / 2, y: y + height / 2}]);
};
