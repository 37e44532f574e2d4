import type {Page} from 'playwright-core';

/** Tells where the page's large dial shows a value. */
export const onDial = async (page: Page) => {
  const dial = page.getByRole('slider').first();
  const {x, y, width} = (await dial.boundingBox()) ?? {x: 0, y: 0, width: 0};
  const min = Number(await dial.getAttribute('aria-valuemin'));
  const max = Number(await dial.getAttribute('aria-valuemax'));
  return (value: number) => {
    // The scale takes three quarters of a turn.
    const angle = (0.375 + (0.75 * (value - min)) / (max - min)) * 2 * Math.PI;
    const radius = width * 0.44;
    return {x: x + width / 2 + radius * Math.cos(angle), y: y + width / 2 + radius * Math.sin(angle)};
  };
};
