/*
 * Describes the large result pictures as layers, painted in array order, so a later layer covers
 * an earlier one. Most are a shape with a round gap in one corner and a red badge set into that
 * gap. The path, the badge's centre and the canvas size share one coordinate system, so moving a
 * badge means redrawing the gap in its shape. All of it is computed once, while the module loads.
 */
import {circle, type Drawing, ink, type Layer, round, signAt} from './drawing';
import {solids} from './signs';

// Each shape leaves room for what lies in its corner.
const person =
  'M0.5 69c0-38.1 30.9-69 69-69c38.1 0 69 30.9 69 69c0 5.9-.7 11.7-2.2 17.2c-6.4-8-16.3-13.2-27.3-13.2c-8.3 0-15.9 2.9-21.9 7.7c-5.1-1.7-11.1-2.7-17.6-2.7c-21 0-36 10-36 22.5v3.5h40.7c-.1 1.3-.2 2.6-.2 4c0 11.2 5.3 21.2 13.5 27.6c-5.7 1.5-11.8 2.4-18 2.4c-38.1 0-69-30.9-69-69zM69.5 70c11 0 20-9 20-20c0-11-9-20-20-20c-11 0-20 9-20 20c0 11 9 20 20 20z';
/**
 * The gap is at the lower left, around (30, 108), where IconAccountMarked puts its badge; `person`
 * has it at the lower right, around (109, 108).
 */
const markedPerson =
  'M0.5 69c0-38.1 30.9-69 69-69c38.1 0 69 30.9 69 69c0 38.1-30.9 69-69 69c-6.2 0-12.3-.8-18-2.4c8.2-6.4 13.5-16.4 13.5-27.6c0-1.4-.1-2.7-.2-4h40.7v-3.5c0-12.5-15-22.5-36-22.5c-6.5 0-12.5 1-17.6 2.7c-6-4.8-13.6-7.7-21.9-7.7c-11.1 0-20.9 5.1-27.3 13.2c-1.4-5.5-2.2-11.2-2.2-17.2zM69.5 70c11 0 20-9 20-20c0-11-9-20-20-20c-11 0-20 9-20 20c0 11 9 20 20 20z';
const linkedPerson =
  'M91 35c0 16-13 29-29 29c-16 0-29-13-29-29c0-16 13-29 29-29c16 0 29 13 29 29zM12 132c-4.4 0-8-3.6-8-8v-10c0-23 24-40 58-40c8.8 0 16.9 1.1 24.1 3.2c-9.1 6.3-15.1 16.9-15.1 28.8c0 10.3 4.5 19.6 11.6 26z';
/**
 * The gap is an arc of radius 35 around (107, 105), the badge's own centre. With the badge's
 * radius of 28.75 that leaves a clear ring 6.25 wide between the two.
 */
const shield =
  'M60 4c16 12 32 17 52 18c3.3 0 6 2.7 6 6v34c0 3.3-.2 6.5-.6 9.6c-3.3-1-6.8-1.6-10.4-1.6c-19.3 0-35 15.7-35 35c0 7.4 2.3 14.3 6.2 19.9c-4.8 2.7-9.9 5-15.2 7.1c-1.9 .8-4.1 .8-6 0c-31-12-55-34-55-70v-34c0-3.3 2.7-6 6-6c20-1 36-6 52-18z';
const message =
  'M120 10c8.8 0 16 7.2 16 16v57.4c-6.3-9.3-16.9-15.4-29-15.4c-19.3 0-35 15.7-35 35c0 1.7 .1 3.4 .4 5h-26.4l-34 26c-1.5 1.1-3.5 1.3-5.2 .5c-1.7-.8-2.8-2.6-2.8-4.5v-104c0-8.8 7.2-16 16-16zM30 46h78v-10h-78zM30 70h52v-10h-52z';
const gear =
  'M83 62c0-11.6-9.4-21-21-21c-11.6 0-21 9.4-21 21c0 11.6 9.4 21 21 21c11.6 0 21-9.4 21-21zM74 122h-24c-1.5 0-2.8-1.1-3-2.5l-2.2-15.9c-3.8-1.5-7-3.5-10.1-5.9l-14.9 6.1c-1.3 .5-2.9 0-3.7-1.3l-12-20.8c-.8-1.3-.4-2.9 .7-3.8l12.7-10c-.2-1.9-.4-3.8-.4-5.8c0-2 .2-4 .4-6l-12.7-9.8c-1.1-.9-1.5-2.5-.7-3.8l12-20.8c0.7-1.3 2.3-1.9 3.7-1.3l14.9 6c3.1-2.3 6.4-4.4 10.1-5.9l2.2-15.9c0.2-1.4 1.5-2.5 3-2.5h24c1.5 0 2.8 1.1 3 2.5l2.2 15.9c3.8 1.5 7 3.5 10.1 5.9l14.9-6c1.3-.5 2.9 0 3.7 1.3l12 20.8c0.7 1.3 .4 2.9-.7 3.8l-12.7 9.8c0.2 2 .4 4 .4 6c0 2-.2 3.9-.4 5.8l2.9 2.3c-.8-.1-1.6-.1-2.5-.1c-19.3 0-35 15.7-35 35c0 5.9 1.4 11.4 4 16.3c-.5 .5-1.2 .7-2 .7z';
/**
 * The small circle at (49, 63) is a hole, cut by the even-odd rule. The two arcs that
 * IconNetworkMarkOn lays on top are centred on the same point, so moving the hole means moving
 * them too. The gap has radius 21.5 around (18, 72) and the badge there 18, which leaves a ring of
 * 3.5.
 */
const network =
  'M0 45c0-24.9 20.1-45 45-45c24.9 0 45 20.1 45 45c0 24.9-20.1 45-45 45c-4.4 0-8.7-.6-12.8-1.8c4.5-3.9 7.3-9.7 7.3-16.2c0-11.9-9.6-21.5-21.5-21.5c-6.4 0-12.2 2.8-16.2 7.3c-1.2-4.1-1.8-8.4-1.8-12.8zM49 68.5c3 0 5.5-2.5 5.5-5.5c0-3-2.5-5.5-5.5-5.5c-3 0-5.5 2.5-5.5 5.5c0 3 2.5 5.5 5.5 5.5z';

/**
 * Open lines, made to be stroked and not filled. IconPersonLink draws them twice, 22 wide and then
 * 5 wide on top, so the thin line keeps a border of (22 - 5) / 2 = 8.5 on either side.
 */
const link =
  'M101.4 108.3c2 2.7 5.1 4.3 8.4 4.6c3.3.2 6.6-1 9-3.3l6.9-6.9c4.4-4.5 4.3-11.7-.1-16.1c-4.4-4.4-11.6-4.5-16.1-.1l-4 3.9M110.6 103.7c-2-2.7-5.1-4.3-8.4-4.6c-3.3-.2-6.6 1-9 3.3l-6.9 6.9c-4.4 4.5-4.3 11.7.1 16.1c4.4 4.4 11.6 4.5 16.1.1l3.9-3.9';
/**
 * Taken apart because IconShieldChecked paints the shield between the red disc and its tick, while
 * `withBadge` puts both badge layers on top. The call runs during loading, so `badge` has to stay
 * a hoisted function declaration.
 */
const [shieldBadge, shieldTick] = badge(107, 105, solids.check);

/** Large pictures of the pages that tell a result. */
export const resultPictures = {
  IconAccountMarked: {
    ...withBadge([139, 138], markedPerson, badge(30, 108, solids.attention)),
    color: ink,
  },
  IconBluetooth: largeDisc(116, solids.bluetooth),
  IconCheck: largeDisc(138, solids.check),
  IconMessageChecked: withBadge([138, 138], message, badge(107, 103, solids.check)),
  IconMessageFailed: withBadge([138, 138], message, badge(107, 103, solids.cross)),
  IconNetworkMarkOn: {
    size: 90,
    color: 'icon.primary',
    layers: [
      {d: network, fill: 'color', fillRule: 'evenodd'},
      {
        d: 'M35 48A20.5 20.5 0 0 1 63 48A3.25 3.25 0 0 1 58.5 52.8A14 14 0 0 0 39.5 52.8A3.25 3.25 0 0 1 35 48z',
        fill: 'content.onColor',
      },
      {
        d: 'M24.8 37A35.5 35.5 0 0 1 73.2 37A3.25 3.25 0 0 1 68.8 41.8A29 29 0 0 0 29.2 41.8A3.25 3.25 0 0 1 24.8 37z',
        fill: 'content.onColor',
      },
      {d: circle(18, 72, 18), fill: '#E40521'},
      {d: solids.attention, fill: 'white', fillRule: 'evenodd', transform: signAt(18, 72, 18)},
    ],
  },
  IconPersonLink: {
    size: [139, 138],
    color: ink,
    layers: [
      {
        d: linkedPerson,
        fill: 'color',
        fillRule: 'evenodd',
      },
      {d: link, stroke: 'onColor', strokeWidth: 22, ...round},
      {d: link, stroke: 'icon.accent', strokeWidth: 5, ...round},
    ],
  },
  IconPersonOnChecked: withBadge([139, 138], person, badge(109, 108, solids.check)),
  IconSettingsChecked: withBadge([136, 136], gear, badge(107, 105, solids.check)),
  IconShieldChecked: {
    size: [137, 136],
    color: ink,
    layers: [shieldBadge, {d: shield, fill: 'color'}, shieldTick],
  },
} satisfies Record<string, Drawing>;

/**
 * A single number stands for a square canvas: 116 gives centre 58 and radius 58, so the disc
 * touches all four edges.
 */
function largeDisc(size: number, d: string): Drawing {
  const middle = size / 2;
  return {
    size,
    color: ink,
    layers: [
      {d: circle(middle, middle, middle), fill: 'color'},
      {d, fill: 'content.onColor', transform: signAt(middle, middle, middle)},
    ],
  };
}

/**
 * The even-odd rule keeps the inner outlines empty, such as the text lines of the message or the
 * middle of the gear, whichever way they are drawn. IconAccountMarked spreads the result and sets
 * `color` after it; in the other order 'icon.primary' would win.
 */
function withBadge(size: readonly [number, number], d: string, badgeLayers: readonly Layer[]): Drawing {
  return {size, color: 'icon.primary', layers: [{d, fill: 'color', fillRule: 'evenodd'}, ...badgeLayers]};
}

/**
 * The sign uses the palette path 'icon.onColor' and not 'onColor', because 'onColor' is chosen by
 * the colour of the whole picture, which the red disc does not share.
 */
function badge(x: number, y: number, d: string): [Layer, Layer] {
  const radius = 28.75;
  return [
    {d: circle(x, y, radius), fill: '#E40521'},
    {d, fill: 'icon.onColor', fillRule: 'evenodd', transform: signAt(x, y, radius)},
  ];
}
