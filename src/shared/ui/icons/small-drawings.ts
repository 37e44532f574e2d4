/*
 * Holds the drawings that need their own layers or their own way of sizing. `reads` names the
 * props that Picture uses for measuring and colour; the others go to the root element. With
 * viewBox 'canvas' a larger width or height adds room around the drawing instead of enlarging it.
 * 'canvasUnlessSized' does so for width and height, while `size` scales: IconRectangle with width
 * 100 gets the view box "0 0 100 210", but with size 100 it keeps "0 0 215 210".
 */
import {circle, type Drawing, info, ink, signAt} from './drawing';
import {solids} from './signs';

/**
 * Drawn for a canvas of 24, so IconClockCrop uses it unmoved, while IconTimeSmall has to fit it to
 * 16 with `signAt`.
 */
const hands = 'M11 7h1.8v5l3.8 2.2-.9 1.5L11 13z';
const triangle = 'M10.3 3.9 1.8 18a2 2 0 0 0 1.7 3h17a2 2 0 0 0 1.7-3L13.7 3.9a2 2 0 0 0-3.4 0z';
/**
 * IconPotArrow draws it twice, the second time at half size. The shape is symmetric about y = 16,
 * and 8 + 16 × .5 = 16, so the small pointer stays on the axis of the large one.
 */
const pointer = 'M28 13.4a3 3 0 0 1 0 5.2L10.5 28.7A3 3 0 0 1 6 26.1V5.9a3 3 0 0 1 4.5-2.6z';

/** Marks, boxes, pointers and the other small drawings that are more than one sign. */
export const smallDrawings = {
  IconArrowLeftRight: {
    size: 1365.333,
    viewBox: '0 0 1024 1024',
    reads: [],
    layers: [{d: solids.swap, fill: 'gray', transform: 'scale(42.667)'}],
  },
  IconBullit: {size: 16, color: 'colors.green.main', layers: [{d: circle(8, 8, 4), fill: 'color'}]},
  IconCheckOffAll: boxes('text.primary', false),
  IconCheckOnAll: boxes('colors.red.main', true),
  IconCheckboxActive: checkbox('#E40521', 'button.tertiary'),
  IconCheckboxDisabled: checkbox('#E6E6E6', 'gray'),
  IconClockCrop: {
    size: 24,
    color: ink,
    layers: [
      {d: circle(12, 12, 10), fill: 'color'},
      {d: circle(12, 12, 7.5), fill: 'content.onColor'},
      {d: hands, fill: 'color'},
    ],
  },
  IconDot: {
    size: 16,
    color: 'content.onColor',
    layers: [
      {d: circle(8, 8, 8), fill: 'color'},
      {d: circle(8, 8, 5), fill: '#E40521'},
    ],
  },
  IconFilter: {
    size: 24,
    reads: ['size', 'width', 'height'],
    layers: [slider(5.5, 15), slider(12, 8.5), slider(18.5, 15)],
  },
  IconHistory: {
    size: [41, 40],
    viewBox: 'canvas',
    reads: ['width', 'height'],
    layers: [
      {d: solids.history, fill: 'colors.red.main', fillRule: 'evenodd', transform: signAt(20.25, 20, 17)},
    ],
  },
  IconInformationAttentionTriangle: warning(solids.attention),
  IconInformationAttentionTriangleRound: {
    size: [115, 116],
    color: ink,
    layers: [
      {d: circle(57.5, 58, 57.5), fill: 'color'},
      {d: triangle, fill: 'content.onColor', transform: signAt(57.5, 53, 54)},
      {d: solids.attention, fill: 'color', fillRule: 'evenodd', transform: signAt(57.5, 59, 29)},
    ],
  },
  IconInformationInfoTriangle: warning(info),
  IconIonisation: {
    size: 24,
    color: '#E40521',
    reads: ['size', 'color', 'width'],
    layers: [
      {
        d: `${circle(8, 8.5, 6)}M4.8 7.6h6.4v1.8H4.8z${circle(18, 16, 4.5)}M15.6 15.3h4.8v1.4h-4.8z${circle(8.5, 19.5, 3)}`,
        fill: 'color',
      },
    ],
  },
  IconPotArrow: {
    size: 32,
    color: '#E40521',
    layers: [
      {d: pointer, fill: 'content.onColor'},
      {d: pointer, fill: 'color', transform: 'translate(7 8) scale(.5)'},
    ],
  },
  IconRectangle: {
    size: [215, 210],
    viewBox: 'canvasUnlessSized',
    reads: ['size', 'width', 'height'],
    layers: [
      {
        d: 'M17 1h181a16 16 0 0 1 16 16v176a16 16 0 0 1-16 16H17a16 16 0 0 1-16-16V17A16 16 0 0 1 17 1z',
        stroke: 'content.surface',
        strokeWidth: 2,
      },
    ],
  },
  IconRefresh: {
    size: [41, 40],
    viewBox: 'canvas',
    reads: ['width', 'height'],
    layers: [
      {x: 0.875, y: 0, width: 40, height: 40, rx: 20, fill: 'colors.red.main'},
      {d: solids.refresh, fill: 'background.primary', transform: signAt(20.875, 20, 17)},
    ],
  },
  IconReminder: {
    size: [25, 24],
    viewBox: 'canvas',
    reads: ['width', 'height'],
    layers: [{d: solids.alarm, fill: 'colors.red.main'}],
  },
  IconSmartMode: {
    size: [25, 24],
    viewBox: 'canvas',
    reads: ['width', 'height'],
    layers: [
      {
        d: 'M12.5 1.5V4M4.7 4.7l1.7 1.7M20.3 4.7l-1.7 1.7M1.5 12.5H4M21 12.5h2.5',
        stroke: 'colors.red.main',
        strokeWidth: 1.4,
        strokeMiterlimit: 10,
        strokeLinecap: 'round',
      },
      {d: solids.light, fill: 'colors.red.main', transform: signAt(12.5, 14.5, 13)},
    ],
  },
  IconSteamHeat: {
    size: 24,
    color: '#E40521',
    reads: ['color'],
    layers: [{d: [5, 11, 17].map(wisp).join(''), fill: 'color'}],
  },
  IconTimeSmall: {
    size: 16,
    color: ink,
    layers: [
      {d: circle(8, 8, 6.667) + circle(8, 8, 5.6), fill: 'color', fillRule: 'evenodd'},
      {d: circle(8, 8, 4.6), fill: 'color'},
      {d: hands, fill: 'onColor', transform: signAt(8, 8, 8)},
    ],
  },
  IconTimeSpendBack: {
    size: 24,
    reads: ['size', 'width', 'height'],
    layers: [{d: solids.history, fill: 'colors.red.main'}],
  },
} satisfies Record<string, Drawing>;

/**
 * The drawing has no size of its own, so the caller should give `size`. For the same reason the
 * view box is written out: there is no width or height to derive it from. A caller's `color`
 * repaints the box but not the tick, whose paint is fixed here.
 */
function checkbox(color: string, tick: string): Drawing {
  return {
    color,
    viewBox: '0 0 24 24',
    reads: ['size', 'color'],
    layers: [
      {x: 2, y: 2, width: 20, height: 20, rx: 4, fill: 'color'},
      {d: solids.check, fill: tick, fillRule: 'evenodd', transform: signAt(12, 12, 11)},
    ],
  };
}

/** Two boxes one behind the other, for all at once. */
function boxes(stroke: string, isTicked: boolean): Drawing {
  // The order of the layers matters: the front box is filled with the background colour to hide
  // the corner of the box behind it. The tick is centred on the front box: 6.22852 + 15.8333 / 2 ≈
  // 14.145 across and 5.86816 + 15.8333 / 2 ≈ 13.785 down. `color` is not read, so `stroke` alone
  // decides the colour of lines and tick.
  return {
    size: 25,
    viewBox: 'canvas',
    reads: ['size', 'width', 'height'],
    layers: [
      {x: 2.3623, y: 2.1377, width: 16.4774, height: 16.4774, rx: 3.5, stroke, strokeWidth: 1.76},
      {
        x: 6.22852,
        y: 5.86816,
        width: 15.8333,
        height: 15.8333,
        rx: 3,
        fill: 'background.primary',
        stroke,
        strokeWidth: 2,
      },
      ...(isTicked
        ? [
            {
              d: solids.check,
              fill: stroke,
              fillRule: 'evenodd' as const,
              transform: signAt(14.145, 13.785, 8.5),
            },
          ]
        : []),
    ],
  };
}

/**
 * One row of the filter: a ring at (x, y) with a bar on either side. For y = 5.5 and x = 15 the
 * bars run from 2.5 to 12.35 and from 17.65 to 21.5, between y = 4.6 and y = 6.4.
 */
function slider(y: number, x: number) {
  // Two circles in one path; the even-odd rule turns the inner one into a hole.
  const ring = circle(x, y, 2.8) + circle(x, y, 1.1);
  // The bars end 2.65 from the centre because their corners, 0.9 above and below it, meet the
  // ring's edge there: √(2.8² - 0.9²) ≈ 2.65.
  return {
    d: `${ring}M2.5 ${y - 0.9}H${x - 2.65}v1.8H2.5zM${x + 2.65} ${y - 0.9}H21.5v1.8H${x + 2.65}z`,
    fill: 'text.primary',
    fillRule: 'evenodd',
  } as const;
}

/** One wave of rising steam. */
function wisp(x: number) {
  // Goes down the left side in two curves, from y = 3 through 12 to 21, steps 2.2 to the right and
  // comes back up the same way. It is passed straight to `map`, so a second parameter would
  // receive the array index.
  return `M${x} 3c-3.5 3.5 3.5 5.5 0 9s3.5 5.5 0 9h2.2c3.5-3.5-3.5-5.5 0-9s-3.5-5.5 0-9z`;
}

/**
 * The sign sits at y = 13.5, below the middle of the canvas, where the triangle is wide enough for
 * it.
 */
function warning(sign: string): Drawing {
  return {
    size: 24,
    color: '#F39200',
    layers: [
      {d: triangle, fill: 'color'},
      {d: sign, fill: 'onColor', fillRule: 'evenodd', transform: signAt(12, 13.5, 8)},
    ],
  };
}
