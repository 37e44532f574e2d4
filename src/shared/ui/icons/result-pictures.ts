import {circle, type Drawing, ink, type Layer, round, signAt} from './drawing';
import {solids} from './signs';

// Each shape leaves room for the badge in its corner.
const person =
  'M0.5,69c0,-38.1 30.9,-69 69,-69c38.1,0 69,30.9 69,69c0,5.9 -0.7,11.7 -2.2,17.2c-6.4,-8 -16.3,-13.2 -27.3,-13.2c-8.3,0 -15.9,2.9 -21.9,7.7c-5.1,-1.7 -11.1,-2.7 -17.6,-2.7c-21,0 -36,10 -36,22.5v3.5h40.7c-0.1,1.3 -0.2,2.6 -0.2,4c0,11.2 5.3,21.2 13.5,27.6c-5.7,1.5 -11.8,2.4 -18,2.4c-38.1,0 -69,-30.9 -69,-69zM69.5,70c11,0 20,-9 20,-20c0,-11 -9,-20 -20,-20c-11,0 -20,9 -20,20c0,11 9,20 20,20z';
const markedPerson =
  'M0.5,69c0,-38.1 30.9,-69 69,-69c38.1,0 69,30.9 69,69c0,38.1 -30.9,69 -69,69c-6.2,0 -12.3,-0.8 -18,-2.4c8.2,-6.4 13.5,-16.4 13.5,-27.6c0,-1.4 -0.1,-2.7 -0.2,-4h40.7v-3.5c0,-12.5 -15,-22.5 -36,-22.5c-6.5,0 -12.5,1 -17.6,2.7c-6,-4.8 -13.6,-7.7 -21.9,-7.7c-11.1,0 -20.9,5.1 -27.3,13.2c-1.4,-5.5 -2.2,-11.2 -2.2,-17.2zM69.5,70c11,0 20,-9 20,-20c0,-11 -9,-20 -20,-20c-11,0 -20,9 -20,20c0,11 9,20 20,20z';
const shield =
  'M60,4c16,12 32,17 52,18c3.3,0 6,2.7 6,6v34c0,3.3 -0.2,6.5 -0.6,9.6c-3.3,-1 -6.8,-1.6 -10.4,-1.6c-19.3,0 -35,15.7 -35,35c0,7.4 2.3,14.3 6.2,19.9c-4.8,2.7 -9.9,5 -15.2,7.1c-1.9,0.8 -4.1,0.8 -6,0c-31,-12 -55,-34 -55,-70v-34c0,-3.3 2.7,-6 6,-6c20,-1 36,-6 52,-18z';
const message =
  'M120,10c8.8,0 16,7.2 16,16v57.4c-6.3,-9.3 -16.9,-15.4 -29,-15.4c-19.3,0 -35,15.7 -35,35c0,1.7 0.1,3.4 0.4,5h-26.4l-34,26c-1.5,1.1 -3.5,1.3 -5.2,0.5c-1.7,-0.8 -2.8,-2.6 -2.8,-4.5v-104c0,-8.8 7.2,-16 16,-16zM30,46h78v-10h-78zM30,70h52v-10h-52z';
const gear =
  'M88.1,66c0,-12.2 -9.9,-22 -22,-22c-12.2,0 -22,9.9 -22,22c0,12.2 9.9,22 22,22zM78.6,129h-25.2c-1.6,0 -2.9,-1.1 -3.1,-2.6l-2.3,-16.7c-4,-1.6 -7.4,-3.7 -10.6,-6.2l-15.7,6.4c-1.4,0.5 -3.1,0 -3.8,-1.4l-12.6,-21.8c-0.8,-1.4 -0.4,-3.1 0.8,-4l13.3,-10.5c-0.3,-2 -0.4,-4 -0.4,-6.1c0,-2.1 0.2,-4.2 0.4,-6.3l-13.3,-10.3c-1.2,-0.9 -1.6,-2.6 -0.8,-4l12.6,-21.8c0.8,-1.4 2.5,-2 3.8,-1.4l15.7,6.3c3.3,-2.5 6.7,-4.6 10.6,-6.2l2.3,-16.7c0.3,-1.5 1.6,-2.6 3.1,-2.6h25.2c1.6,0 2.9,1.1 3.1,2.6l2.3,16.7c4,1.6 7.4,3.7 10.6,6.2l15.7,-6.3c1.4,-0.6 3.1,0 3.8,1.4l12.6,21.8c0.8,1.4 0.4,3.1 -0.8,4l-13.3,10.3c0.3,2.1 0.4,4.2 0.4,6.3c0,1.5 -0.1,3 -0.3,4.5c-1.9,-0.3 -3.9,-0.5 -6,-0.5c-19.3,0 -35,15.7 -35,35c0,8.9 3.3,17 8.8,23.2c-0.6,0.5 -1.3,0.8 -2.2,0.8z';
const network =
  'M0,45c0,-24.9 20.1,-45 45,-45c24.9,0 45,20.1 45,45c0,24.9 -20.1,45 -45,45c-4.4,0 -8.7,-0.6 -12.8,-1.8c4.5,-3.9 7.3,-9.7 7.3,-16.2c0,-11.9 -9.6,-21.5 -21.5,-21.5c-6.4,0 -12.2,2.8 -16.2,7.3c-1.2,-4.1 -1.8,-8.4 -1.8,-12.8zM49,68.5c3,0 5.5,-2.5 5.5,-5.5c0,-3 -2.5,-5.5 -5.5,-5.5c-3,0 -5.5,2.5 -5.5,5.5c0,3 2.5,5.5 5.5,5.5z';

const link =
  'M101.4 108.3c2 2.7 5.1 4.3 8.4 4.6c3.3.2 6.6-1 9-3.3l6.9-6.9c4.4-4.5 4.3-11.7-.1-16.1c-4.4-4.4-11.6-4.5-16.1-.1l-4 3.9M110.6 103.7c-2-2.7-5.1-4.3-8.4-4.6c-3.3-.2-6.6 1-9 3.3l-6.900 6.900c-4.400 4.500-4.300 11.700.1 16.100c4.400 4.400 11.600 4.500 16.100.1l3.900-3.900';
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
        d: 'M62 6a29 29 0 1 0 0 58a29 29 0 1 0 0-58zM62 74c-34 0-58 17-58 40v10a8 8 0 0 0 8 8h100a8 8 0 0 0 8-8v-10c0-23-24-40-58-40z',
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

function withBadge(size: readonly [number, number], d: string, badgeLayers: readonly Layer[]): Drawing {
  return {size, color: 'icon.primary', layers: [{d, fill: 'color', fillRule: 'evenodd'}, ...badgeLayers]};
}

function badge(x: number, y: number, d: string): [Layer, Layer] {
  const radius = 28.75;
  return [
    {d: circle(x, y, radius), fill: '#E40521'},
    {d, fill: 'icon.onColor', fillRule: 'evenodd', transform: signAt(x, y, radius)},
  ];
}
