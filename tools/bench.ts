// How long the app takes to show its first screen, how much it runs and loads until then, beside a page that draws one
// text on the same libraries, built with the same settings.
import {execSync} from 'node:child_process';
import type {Browser} from 'playwright-core';
import {startHome} from '../home/home';
import {openBrowser} from '../test/browser';

const RUNS = 25;
const GOAL = 1.35;

const pages = {'one text': 'build/bare', app: 'dist'};

async function main() {
  execSync('npm run build', {stdio: 'ignore'});
  execSync('expo export --platform web --output-dir ../../build/bare', {cwd: 'tools/bare', stdio: 'ignore'});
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
    'script, ms': median(of.map(({script}) => script)),
    'loaded, KB': median(of.map(({kilobytes}) => kilobytes)),
  }));
  const [least, app] = rows as [(typeof rows)[0], (typeof rows)[0]];
  const times = (column: 'first screen, ms' | 'script, ms' | 'loaded, KB') =>
    (app[column] / least[column]).toFixed(2);
  console.table(rows);
  console.log(
    `The app takes ${times('first screen, ms')} times as long (goal: at most ${GOAL}),`,
    `runs ${times('script, ms')} and loads ${times('loaded, KB')} times as much.`,
  );
}

/** `script` is time of the processor: it stays the same on a busy machine. */
type Run = {ms: number; script: number; kilobytes: number};

async function open(browser: Browser, folder: string): Promise<Run> {
  const home = await startHome({app: folder});
  const context = await browser.newContext({viewport: {width: 380, height: 800}});
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send('Performance.enable', {timeDomain: 'threadTicks'});
  await page.goto(home.url);
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
  const {metrics} = await tools.send('Performance.getMetrics');
  const script = (metrics.find(({name}) => name === 'ScriptDuration')?.value ?? 0) * 1000;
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
  return {...run, script};
}

function median(values: number[]) {
  return Math.round([...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0);
}

main();
