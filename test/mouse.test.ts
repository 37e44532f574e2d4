/*
 * Checks the room that scroll bars get on the page of a kettle. What a strip should show depends
 * on whether the browser reports a mouse, so that is asked first. The dial is then measured before
 * and after its list is narrowed by hand.
 */
import {journey} from './journey';
import {press} from './press';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

/** Of a scroll bar. This browser hides its own. */
const BAR = 15;

journey('strips have a bar for the mouse, and a dial leaves the page’s own bar its room', async at => {
  const {page, home} = at;
  await signIn(page, home.world.user);
  await press(page, 'Чайник(?! с)');
  const hasMouse = await page.evaluate(() => matchMedia('(hover: hover) and (pointer: fine)').matches);
  const presets = page.getByTestId('strip');
  const bar = await presets.evaluate(strip => getComputedStyle(strip).scrollbarWidth);
  expect(bar).toBe(hasMouse ? 'thin' : 'none'); // a browser without a window may know of no mouse

  const dial = page.getByRole('slider', {name: 'Нагреть до'});
  await settled(page);
  const width = async () => (await dial.boundingBox())?.width ?? 0;
  const full = await width();
  await dial.evaluate((inside, bar) => {
    let list = inside.parentElement;
    // Climbs to the nearest ancestor that scrolls up and down. A border takes its width from the
    // content just as a bar would: a dial of 300 pixels should end at 285.
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    if (list) list.style.borderRight = `${bar}px solid`;
  }, BAR);
  // The new width may come a moment after the border, so it is polled.
  await until(page, async () => (await width()) === full - BAR);
});
