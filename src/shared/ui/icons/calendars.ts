/*
 * Builds each calendar from a sheet, a square for each day and, for some, a disc or dot in the
 * lower right corner. Later layers lie on top, so the days show on the sheet and the corner covers
 * both. The path constants must stay above `calendars`, which is put together as the module loads.
 */
import {circle, type Drawing, ink, type Layer, signAt} from './drawing';
import {solids} from './signs';

const sheet =
  'M5 4l2 0v-2h2l0 2l6 0v-2h2l0 2h2c1.1 0 2 .9 2 2v13c0 1.1-.9 2-2 2h-14c-1.1 0-2-.9-2-2v-13c0-1.1 .9-2 2-2z';
/**
 * The corner is cut along an arc of radius 6 around (19, 19), which leaves a gap of 1 around the
 * badge's disc of radius 5.
 */
const sheetForBadge =
  'M5 4l2 0v-2h2l0 2l6 0v-2h2l0 2h2c1.1 0 2 .9 2 2v7.34c-.63-.22-1.3-.34-2-.34c-3.31 0-6 2.69-6 6c0 .7 .12 1.37 .34 2h-8.34c-1.1 0-2-.9-2-2v-13c0-1.1 .9-2 2-2z';
const sheetForDot =
  'M5 4l2 0v-2h2l0 2l6 0v-2h2l0 2h2c1.1 0 2 .9 2 2l0 10.13c-.32-.08-.65-.13-1-.13c-2.21 0-4 1.79-4 4c0 .35 .04 .68 .13 1h-11.13c-1.1 0-2-.9-2-2v-13c0-1.1 .9-2 2-2z';

/** Filled calendar sheets with their days, and what is done to them in the corner. */
export const calendars = {
  IconCalendarFilledDefault: calendar(sheet, '.### #### ###.'),
  IconCalendarFilledMinus: calendar(sheetForBadge, '.### ##.. ##..', [
    {d: circle(19, 19, 5), fill: '#E40521'},
    {d: solids.minus, fill: 'white', transform: signAt(19, 19, 5)},
  ]),
  IconCalendarFilledNotify: calendar(sheetForDot, '.### #### ###.', [
    {d: circle(20, 20, 3), fill: '#E40521'},
  ]),
  IconCalendarFilledPlus: calendar(sheetForBadge, '.### ##.. ##..', [
    {d: circle(19, 19, 5), fill: '#80B92D'},
    {d: solids.plus, fill: 'icon.onColor', transform: signAt(19, 19, 5)},
  ]),
} satisfies Record<string, Drawing>;

function calendar(d: string, days: string, corner: readonly Layer[] = []): Drawing {
  return {size: 24, color: ink, layers: [{d, fill: 'color'}, ...dayCells(days), ...corner]};
}

/** Three weeks of four days; a dot is a day that is not there. */
function dayCells(days: string): Layer[] {
  // Column 1 of row 0 starts at 5.5 + 3.6 = 9.1 across and 9 down.
  return days
    .split(' ')
    .flatMap((week, row) =>
      [...week].flatMap((day, column) =>
        day === '#' ? [{d: `M${5.5 + column * 3.6} ${9 + row * 3.5}h2.2v2.2h-2.2z`, fill: 'onColor'}] : [],
      ),
    );
}
