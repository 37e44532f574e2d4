import {mkdirSync} from 'node:fs';
import type {Page} from 'playwright-core';
import {startHome} from '../home/home';
import {openBrowser} from './browser';
import {forgetWhatHermesLacks} from './hermes-lacks';

export type At = {
  page: Page;
  home: Awaited<ReturnType<typeof startHome>>;
  /** Another phone in the same home, with nobody signed in. */
  openPhone: () => Promise<Page>;
};

/** For a story that hangs. None is too long for a machine that happens to be busy. */
const A_STORY = 180_000;

/** A story told in a real browser against a home of its own. An error in the console of one of its pages fails it. */
export const journey = (story: string, tell: (at: At) => Promise<void>, timeout = A_STORY) =>
  test(
    story,
    async () => {
      const browser = await openBrowser(); // before the home: one left running would keep Jest from ending
      const home = await startHome({app: 'dist'});
      const complaints: string[] = [];
      const openPhone = async () => {
        const page = await browser.newPage({viewport: {width: 380, height: 800}, locale: 'ru-RU'});
        page.setDefaultTimeout(30_000); // below the story's, so that a failure says what the page lacked
        listen(page, complaints);
        await page.addInitScript(forgetWhatHermesLacks);
        await page.goto(home.url);
        return page;
      };
      const pages = () => browser.contexts().flatMap(context => context.pages());
      try {
        await tell({page: await openPhone(), home, openPhone});
        expect(complaints).toEqual([]);
      } catch (error) {
        for (const [place, page] of pages().entries()) await keepPicture(page, `${place + 1} ${story}`);
        throw error;
      } finally {
        // A request that is still under way is no failure.
        await Promise.all(pages().map(page => page.unrouteAll({behavior: 'ignoreErrors'})));
        await browser.close();
        await home.stop();
      }
    },
    timeout,
  );

function listen(page: Page, complaints: string[]) {
  page.on('pageerror', error => complaints.push(String(error)));
  page.on('console', message => {
    // The browser reports each refused request by itself; what the app makes of it is the story's business.
    const isRefusal = /^(Failed to load resource|WebSocket connection)/.test(message.text());
    if (message.type() === 'error' && !isRefusal) complaints.push(message.text());
  });
}

async function keepPicture(page: Page, story: string) {
  mkdirSync('build', {recursive: true});
  const path = `build/${story.replace(/[^\p{L}\d]+/gu, '-').slice(0, 60)}.png`;
  await page.screenshot({path}).then(
    () => console.log(`What the page showed: ${path}`),
    () => undefined, // the page has gone with its browser
  );
}
