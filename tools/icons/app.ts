// Draws the icons that phones need from the browser's, public/icon.svg. Run it with tsx after a change to that.
import {readFileSync} from 'node:fs';
import {openBrowser} from '../../test/browser';

/** Each shows the sign within a part of the drawing's grid, whose middle is at 16. */
const icons = {
  'icon.png': {width: 1024, viewBox: '0 0 32 32', style: 'body {background: #E40521}'},
  // A launcher cuts a shape of its own out of the middle two thirds.
  'icon-foreground.png': {width: 432, viewBox: '-8 -8 48 48', style: ''},
  'notification-icon.png': {width: 96, viewBox: '3 3 26 26', style: ''},
  'splash.png': {width: 560, viewBox: '3 3 26 26', style: 'path {stroke: #E40521}'},
};

async function main() {
  const drawing = readFileSync('public/icon.svg', 'utf8');
  const browser = await openBrowser();
  const page = await browser.newPage();
  for (const [path, {width, viewBox, style}] of Object.entries(icons)) {
    await page.setViewportSize({width, height: width});
    await page.setContent(`<style>body {margin: 0} svg {display: block} rect {display: none} ${style}</style>
      ${drawing.replace(/viewBox=".*?"/, `viewBox="${viewBox}"`)}`);
    await page.screenshot({path, omitBackground: true});
  }
  await browser.close();
}

main();
