import type {Page} from 'playwright-core';
import {findCutOff} from './cut-off';
import {journey} from './journey';
import {signIn} from './sign-in';
import {walk} from './walk';

/** Opening every appliance takes its time. */
const A_WALK = 300_000;

/** Draws the app as a phone does whose owner has enlarged the letters. The page is long enough to show all that it has. */
const enlarge = async (page: Page, width: number, scale: number) => {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setDeviceMetricsOverride', {
    width,
    height: 2400,
    deviceScaleFactor: 1,
    mobile: true,
  });
  // A drawing's own texts keep their size on a phone too.
  const style = `html {text-size-adjust: ${100 * scale}% !important} svg {text-size-adjust: 100%}`;
  await page.addInitScript(css => {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(css);
    document.adoptedStyleSheets = [sheet];
  }, style);
  await page.reload();
};

/** Stand on a page until its appliance has been read. */
const greyShapes = (page: Page) => page.locator('[aria-hidden]:has(linearGradient)').filter({visible: true});

for (const [width, scale] of [
  [360, 1.5],
  [320, 2],
] as const) {
  journey(
    `letters ${scale} times as large stay in their words and boxes and off the buttons, on a phone ${width} wide`,
    async ({page, home}) => {
      await enlarge(page, width, scale);
      const faults: Record<string, string[]> = {};
      const look = async (path: string) => {
        await greyShapes(page).first().waitFor({state: 'detached'});
        const found = await page.evaluate(findCutOff);
        if (found.length > 0) faults[path] = found;
      };
      await page.getByRole('button', {name: 'Регистрация'}).waitFor();
      await look('signing in');
      await signIn(page, home.world.user);
      await page.getByRole('button', {name: /^Кофеварка/}).waitFor();
      await look('');
      const opened = await walk(page, 1, look);
      expect(faults).toEqual({});
      expect(opened).toEqual(expect.arrayContaining(['КофеваркаКухня', 'Настройки']));
    },
    A_WALK,
  );
}
