/*
 * Gathers icons that differ from the plain line signs in fill, size or form. Some reuse shared
 * paths through `solidSign` and `lineSign`, others come from the helpers at the end, which vary
 * one shape by colour, turn or height. The helpers run while `marks` is being built, so the path
 * constants they read must be declared above it.
 */
import {circle, type Drawing, type Layer, lineSign, round, solidSign} from './drawing';
import {lines, solids} from './signs';

/**
 * A circle of radius 10 whose outline breaks off at the lower left for a tail with its tip at (3,
 * 22).
 */
const bubble = 'M12 2a10 10 0 0 1 0 20 10 10 0 0 1-4.3-1L3 22l1-4.6A10 10 0 0 1 12 2z';
const letterC = 'M16.5 8.2a6 6 0 1 0 0 7.6';
/**
 * Runs from x = 2 to x = 22 and swings about 2 above and below y = 12, the height that `waves`
 * counts from.
 */
const wave = 'M2 12c2-2.7 3.7-2.7 5 0s3 2.7 5 0 3.7-2.7 5 0 3 2.7 5 0';
// With room for what is done to the room.
const door =
  'M6 2h9c1.1 0 2 .9 2 2l0 9.1c-2.36 .66-4.1 2.82-4.1 5.4c0 1.32 .46 2.54 1.23 3.5h-11.13v-2h1v-16c0-1.1 .9-2 2-2zM13.2 13.2c0.66 0 1.2-.54 1.2-1.2c0-.66-.54-1.2-1.2-1.2c-.66 0-1.2 .54-1.2 1.2c0 .66 .54 1.2 1.2 1.2z';

/** The maker's and the assistants' marks, and signs with a size or a form of their own. */
export const marks = {
  IconAlice: assistant('#7A4FD0', 'm8.5 16.5 3.5-9 3.5 9M9.7 13.5h4.6'),
  IconBellOffFilled: solidSign(solids.bell),
  IconBellOnFilled: solidSign(solids.bellRing),
  IconCorvaneC: {
    size: 24,
    color: 'icon.primary',
    layers: [{d: 'M18.7 6.8a8 8 0 1 0 0 10.4', stroke: 'color', strokeWidth: 4.5}],
  },
  IconHeater: {
    size: 64,
    color: 'content.surface',
    layers: [
      {d: circle(33, 24, 21.5), fill: 'layer.primary', stroke: 'color', strokeWidth: 3},
      {
        d: 'M10.1 7.9A28 28 0 0 0 10.1 40.1M55.9 7.9A28 28 0 0 1 55.9 40.1',
        stroke: 'color',
        strokeWidth: 3,
        ...round,
      },
    ],
  },
  IconIronBottom: soleplate(180),
  IconIronLeft: soleplate(270),
  IconIronRight: soleplate(90),
  IconIronTop: soleplate(0),
  IconLightningOffOff2: lineSign(lines.IconLightningOffOff, 16),
  IconLightningOffOn2: lineSign(lines.IconLightningOffOn, 16),
  IconLogo: {
    size: 24,
    color: '#E40521',
    layers: [
      {x: 2, y: 2, width: 20, height: 20, rx: 6, fill: 'color'},
      {d: letterC, stroke: 'onColor', strokeWidth: 3},
    ],
  },
  IconLogoOVN: {
    size: [132, 44],
    viewBox: '0 0 66 22',
    color: '#E40521',
    layers: [
      {
        d: 'M3 11a8 8 0 1 0 16 0a8 8 0 1 0-16 0M25 3l8 16 8-16M47 19V3l16 16V3',
        stroke: 'color',
        strokeWidth: 4,
        ...round,
      },
    ],
  },
  IconMarusia: assistant('#2D81E0', 'M7.8 16V8l4.2 5.5L16.2 8v8'),
  IconPriorityFilled: solidSign(solids.flag),
  IconRoomOrderFilledAdd: solidSign(`${door}M17.5 15h2v2.5H22v2h-2.5V22h-2v-2.5H15v-2h2.5z`),
  IconRoomOrderFilledDelete: solidSign(`${door}M15 17.5h7v2h-7z`),
  IconRoomSeparatorFilled: solidSign(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM11 10h2V3h-2zM11 21h2v-7h-2z',
  ),
  IconSberSalut: assistant('#2BA37C', 'M15.5 9a4.5 4.5 0 1 0 0 6'),
  IconSettingsFilled: solidSign(solids.gear),
  IconUmbrella: solidSign(solids.umbrella),
  IconWaterLevel: {
    size: 24,
    color: 'icon.primary',
    layers: [
      {
        d: 'M12 3c-2.5 4-7 7-7 11.5a7 7 0 0 0 14 0C19 10 14.5 7 12 3z',
        stroke: 'color',
        strokeWidth: 2.5,
      },
      {d: 'M5 13.5h14a7 7 0 0 1-14 1.5z', fill: 'color'},
    ],
  },
  IconWave: waves(12),
  IconWave2: waves(9, 15),
} satisfies Record<string, Drawing>;

/**
 * `color` is the bubble's default and gives way to a caller's; the letter is painted `onColor` in
 * either case.
 */
function assistant(color: string, letter: string): Drawing {
  return {
    size: 24,
    color,
    layers: [
      {d: bubble, fill: 'color'},
      {d: letter, stroke: 'onColor', strokeWidth: 2.2, ...round},
    ],
  };
}

/** An iron's soleplate; its surface takes the root's fill. */
function soleplate(turn: number): Drawing {
  // Turns clockwise around the middle of the grid: at 0 the tip points up, at 90 to the right.
  const transform = `rotate(${turn} 12 12)`;
  // Reaches from 5.5 to 18.5 across and from 1.5 to 22.5 down, centred on (12, 12), so a quarter
  // turn keeps it within the grid.
  const plate = 'M12 1.5c4 4 6.5 9 6.5 14v5a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-5c0-5 2.5-10 6.5-14z';
  const line: Layer = {stroke: 'color', strokeWidth: 1.2, transform, ...round};
  // The plate comes twice: first without any paint, which lets the root's fill through, then as an
  // outline on top. Giving the first one a fill would shut out the colour set by whoever shows it.
  // Each `v.01` is a line of almost no length, which the round caps turn into a dot 1.2 across.
  return {
    size: 24,
    color: 'icon.primary',
    layers: [
      {d: plate, transform},
      {d: plate, ...line},
      {
        d: 'M12 6.5v.01M9.5 10.5v.01M14.5 10.5v.01M8.5 14.5v.01M15.5 14.5v.01M8.5 18.5v.01M15.5 18.5v.01M12 12v6',
        ...line,
      },
    ],
  };
}

/**
 * Each height is the middle line of one wave: 9 and 15 shift the path by -3 and 3, while 12 leaves
 * it in place. The view shows only 6 to 18 down, and with a swing of about 2 and half a line's
 * width of 1, heights beyond 9 and 15 would be cut off.
 */
function waves(...heights: number[]): Drawing {
  return {
    size: [48, 24],
    viewBox: '0 6 24 12',
    color: 'icon.primary',
    layers: heights.map(height => ({
      d: wave,
      stroke: 'color',
      strokeWidth: 2,
      transform: `translate(0 ${height - 12})`,
      ...round,
    })),
  };
}
