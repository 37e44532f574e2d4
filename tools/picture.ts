// Draws the README's picture anew: three pages of the app, side by side.
import {execSync} from 'node:child_process';
import type {Browser, Page} from 'playwright-core';
import {startHome} from '../home/home';
import {openBrowser} from '../test/browser';
import {press} from '../test/press';
import {signIn} from '../test/sign-in';

const FILE = 'pages.png';

async function main() {
  // Comes first, because the home is started with the built app in dist.
  execSync('npm run build', {stdio: 'inherit'});
  const browser = await openBrowser();
  const home = await startHome({app: 'dist'});
  // The Russian locale goes with the texts by which the script finds its way through the pages.
  const page = await browser.newPage({
    viewport: {width: 380, height: 800},
    locale: 'ru-RU',
    deviceScaleFactor: 1.5,
  });
  await page.goto(home.url);
  await signIn(page, home.world.user);
  await page.getByText('Нагревает').waitFor();
  const pictures = [await take(page)];
  for (const appliance of ['Чайник с Wi-Fi', 'Мультиварка']) {
    await press(page, appliance);
    // The button to switch off shows that the appliance's page is open, and it needs an appliance
    // that is on.
    await page.getByRole('button', {name: /^Выключить/}).waitFor();
    pictures.push(await take(page));
    // The next appliance is pressed on the list, so each round has to end there.
    await press(page, 'Назад');
  }
  await join(browser, pictures);
  await browser.close();
  await home.stop();
}

async function take(page: Page) {
  await page.waitForTimeout(1500); // until the readings are there, and whatever moves has come to rest
  return (await page.screenshot()).toString('base64');
}

async function join(browser: Browser, pictures: string[]) {
  // Of the 960, padding leaves 944. Three pictures of 306 with their borders take 918, so two gaps
  // of 13 remain.
  const page = await browser.newPage({viewport: {width: 960, height: 664}, deviceScaleFactor: 1.5});
  const phones = pictures.map(picture => `<img src="data:image/png;base64,${picture}">`).join('');
  await page.setContent(`<style>
    body {margin: 0; padding: 8px; display: flex; justify-content: space-between}
    img {width: 304px; border: 1px solid #8888; border-radius: 24px}
  </style>${phones}`);
  // Without the browser's white background, the gaps and the outside of the round corners stay
  // transparent.
  await page.screenshot({path: FILE, omitBackground: true});
}

main();
