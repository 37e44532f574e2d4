// How long the app takes to show its first screen, and how much it loads until then, beside a page that draws one
// text on the same libraries.
import {execSync} from 'node:child_process';
import type {Browser} from 'playwright-core';
import {startHome} from '../home/home';
import {openBrowser} from '../test/browser';
import unpackBrowser from '../test/unpack-browser.cjs';

const RUNS = 9;

const pages = {'one text': 'build/bare', app: 'dist'};

async function main() {
  execSync('npm run build', {stdio: 'ignore'});
  execSync('expo export --platform web --output-dir ../../build/bare', {cwd: 'tools/bare', stdio: 'ignore'});
  await unpackBrowser();
  const browser = await openBrowser();
  const runs: Record<string, Run[]> = {'one text': [], app: []};
  // Side by side, so that a busy machine slows both alike.
  for (let run = 0; run < RUNS; run += 1) {
    for (const [name, folder] of Object.entries(pages)) runs[name]?.push(await open(browser, folder));
  }
  await browser.close();

  const rows = Object.entries(runs).map(([name, of]) => ({
    name,
    'first screen, ms': median(of.map(({ms}) => ms)),
    'loaded, KB': median(of.map(({kilobytes}) => kilobytes)),
  }));
  const [least, app] = rows as [(typeof rows)[0], (typeof rows)[0]];
  console.table(rows);
  console.log(
    `The app takes ${(app['first screen, ms'] / least['first screen, ms']).toFixed(2)} times as long`,
    `and loads ${(app['loaded, KB'] / least['loaded, KB']).toFixed(2)} times as much. Goal: at most 1.5.`,
  );
}

type Run = {ms: number; kilobytes: number};

async function open(browser: Browser, folder: string): Promise<Run> {
  const home = await startHome({app: folder});
  const context = await browser.newContext({viewport: {width: 380, height: 800}});
  const page = await context.newPage();
  await page.goto(home.url);
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
  const run = await page.evaluate(() => {
    const ms = performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0;
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const bytes = loaded
      .filter(({startTime}) => startTime < ms)
      .reduce((sum, {decodedBodySize}) => sum + decodedBodySize, 0);
    return {ms, kilobytes: bytes / 1024};
  });
  await context.close();
  await home.stop();
  return run;
}

function median(values: number[]) {
  return Math.round([...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0);
}

main();
