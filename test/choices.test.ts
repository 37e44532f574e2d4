/*
 * Tries out single components on their story pages, without signing in. Touches are played with
 * the mouse, and the outcome is read from the page or from what a story logs to the console when
 * its component calls back. A wait for such a report has to start before the action that causes
 * it, or the message could pass unheard. The helpers at the end are shared by the journeys above
 * them.
 */
import type {Page} from 'playwright-core';
import {type At, journey} from './journey';
import {until} from './until';

journey('a modal leaves by a swipe, a press beside it or Escape, and comes back at rest', async at => {
  const {page} = at;
  await openStory(at, 'templates/bottom-modal-template');
  const modal = page.getByRole('dialog', {name: 'List Item'});
  const title = modal.getByText('List Item');
  // Uses restingPlace ahead of its declaration, which works because open is first called after
  // both constants are set.
  const open = async () => {
    await page.getByRole('button', {name: 'Open modal'}).click();
    return restingPlace();
  };
  const restingPlace = async () => {
    await title.click({trial: true}); // waits until it stands still
    return title.boundingBox();
  };
  const place = await open();

  // The list under the title takes a drag for itself.
  await drag(page, 400, 700);
  // The whole box is compared, so a modal that had followed the drag even by a few pixels would
  // fail.
  expect(await restingPlace()).toEqual(place);

  await drag(page, 200, 600);
  await modal.waitFor({state: 'detached'});
  // A swipe moves the modal before it goes. Opened again, it must have lost that offset.
  expect(await open()).toEqual(place);

  // The position counts from the button's top left corner. Without it the click would land in the
  // middle of the button.
  await page.getByRole('button', {name: 'Закрыть'}).click({position: {x: 190, y: 50}});
  await modal.waitFor({state: 'detached'});

  await open();
  await page.keyboard.press('Escape');
  await modal.waitFor({state: 'detached'});
});

journey('a picker reports an option when it is taken', async at => {
  const {page} = at;
  await openStory(at, 'organisms/picker');
  await page.getByRole('button', {name: 'Open Picker'}).click();
  // Not awaited yet, because the message comes only with the click below.
  const report = nextReport(page);
  await page.getByRole('radio', {name: 'label4'}).click();
  expect(await report).toContain('value4');
  await page.getByRole('dialog').waitFor({state: 'detached'});
});

journey('a date counts when it is confirmed, not when its dialog is left', async at => {
  const {page} = at;
  await openStory(at, 'organisms/datetime-picker');
  const reports: string[] = [];
  page.on('console', message => reports.push(message.text()));
  const input = page.getByLabel('Дата').locator('input');
  const press = (name: string) => page.getByRole('button', {name}).click();
  // The two dates that are abandoned come first. If either were reported, it would stand at the
  // front of the list and upset the comparison, which expects the dates of March 2022 and May 2023
  // alone.
  for (const [date, leave] of [
    ['2021-01-02', () => press('Отмена')],
    ['2021-02-03', () => input.press('Escape')],
    ['2022-03-04', () => press('OK')],
    ['2023-05-06', () => input.press('Enter')],
  ] as const) {
    await press('Press me');
    await input.fill(date);
    await leave();
  }
  await until(page, () => reports.length === 2);
  expect(reports).toEqual([
    expect.stringMatching(/^onSelect.*Mar 04 2022/),
    expect.stringMatching(/^onSelect.*May 06 2023/),
  ]);
});

journey('a dial follows a drag that takes hold of its cursor, and no other', async at => {
  const {page} = at;
  await openStory(at, 'organisms/temperature-picker');
  const dial = page.getByRole('slider', {name: 'Нагреть до'});
  const {x, y, width} = (await dial.boundingBox()) ?? {x: 0, y: 0, width: 0};
  const moveTo = (degrees: number) => {
    // The scale covers three quarters of a circle, with y growing downwards. 35 lies at 0.75π, the
    // lower left, 67.5 at 1.5π, the top, and 100 at 2.25π, the lower right.
    const angle = (0.75 + (1.5 * (degrees - 35)) / 65) * Math.PI;
    const radius = width / 2 - 19;
    return page.mouse.move(
      x + width / 2 + radius * Math.cos(angle),
      y + width / 2 + radius * Math.sin(angle),
    );
  };
  // Leaves the mouse button down, so that a test can look at the dial while it is held. Whoever
  // calls it releases the button. It moves one degree at a time and turns only upwards.
  const turn = async (from: number, to: number) => {
    await moveTo(from);
    await page.mouse.down();
    for (let degrees = from; degrees <= to; degrees += 1) await moveTo(degrees);
  };
  const shown = async () => Number(await page.locator('input').first().inputValue());

  await turn(45, 70);
  // While the dial is held, the input already follows to 70, but the slider's own value stays at
  // 45 until the release.
  expect(await shown()).toBe(70);
  expect(await dial.getAttribute('aria-valuenow')).toBe('45');
  await page.mouse.up();
  await page.locator('[aria-valuenow="70"]').waitFor();

  // The cursor now stands at 70, so a drag that begins at 40 doesn't take hold of it and must
  // leave the value alone.
  await turn(40, 60);
  await page.mouse.up();
  expect(await shown()).toBe(70);

  await turn(70, 100); // beyond 90 nothing can be picked
  expect([89, 90]).toContain(await shown());
});

journey('a wheel reports where a turn ends', async at => {
  const {page} = at;
  await openStory(at, 'organisms/datetime-picker-any-modal');
  const report = nextReport(page);
  const year = page.getByRole('slider', {name: 'Год'});
  await year.click({trial: true}); // waits until it can be turned
  const {x, y} = (await year.boundingBox()) ?? {x: 0, y: 0};
  await page.mouse.move(x + 40, y + 100);
  await page.mouse.down();
  await page.mouse.move(x + 40, y + 500, {steps: 5});
  await page.mouse.up();
  expect(await report).toContain('Jan 01 2020');
});

journey('the space bar ticks a box, and the arrow keys move a slider', async at => {
  const {page} = at;
  await openStory(at, 'molecules/checkbox/checkbox/CheckboxStateStory');
  await page.getByRole('checkbox').press('Space');
  await page.getByRole('checkbox', {checked: true}).waitFor();

  await openStory(at, 'atoms/slider/slider/SliderValueStory');
  await page.getByRole('slider').press('ArrowRight');
  await page.getByText('value: 5').waitFor();
});

/**
 * This constant is set after the journeys above have been declared, so their bodies must not run
 * while the module is still loading.
 */
const openStory = ({page, home}: At, path: string) => page.goto(`${home.url}/stories/shared/ui/${path}`);

/** What a story logs when its component next calls back. */
const nextReport = async (page: Page) =>
  (await page.waitForEvent('console', message => message.text().startsWith('onSelect'))).text();

/**
 * Moves straight up or down at a fixed distance from the left edge. The steps in between give the
 * page a movement to follow.
 */
async function drag(page: Page, from: number, to: number) {
  await page.mouse.move(190, from);
  await page.mouse.down();
  await page.mouse.move(190, to, {steps: 10});
  await page.mouse.up();
}
