import {circle, type Drawing, type Layer, lineSign, round, solidSign} from './drawing';
import {lines, solids} from './signs';

const bubble = 'M12 2a10 10 0 0 1 0 20 10 10 0 0 1-4.300-1L3 22l1-4.600A10 10 0 0 1 12 2z';
const letterC = 'M16.500 8.200a6 6 0 1 0 0 7.600';
const wave = 'M2 12c2-2.700 3.700-2.700 5 0s3 2.700 5 0 3.700-2.700 5 0 3 2.700 5 0';
// With room for what is done to the room.
const door =
  'M6,2h9c1.1,0 2,0.9 2,2l0,9.1c-2.36,0.66 -4.1,2.82 -4.1,5.4c0,1.32 0.46,2.54 1.23,3.5h-11.13v-2h1v-16c0,-1.1 0.9,-2 2,-2zM13.2,13.2c0.66,0 1.2,-0.54 1.2,-1.2c0,-0.66 -0.54,-1.2 -1.2,-1.2c-0.66,0 -1.2,0.54 -1.2,1.2c0,0.66 0.54,1.2 1.2,1.2z';
/** The maker's and the assistants' marks, and signs with a size or a form of their own. */
export const marks = {
  IconAlice: assistant('#7A4FD0', 'm8.500 16.500 3.500-9 3.500 9M9.700 13.500h4.600'),
  IconBellOffFilled: solidSign(solids.bell),
  IconBellOnFilled: solidSign(solids.bellRing),
  IconCorvaneC: {
    size: 24,
    color: 'icon.primary',
    layers: [{d: 'M18.700 6.800a8 8 0 1 0 0 10.400', stroke: 'color', strokeWidth: 4.5}],
  },
  IconHeater: {
    size: 64,
    color: 'content.surface',
    layers: [
      {d: circle(33, 24, 21.5), fill: 'layer.primary', stroke: 'color', strokeWidth: 3},
      {
        d: 'M10 46c-3 3 3 5 0 8s3 5 0 8M54 46c-3 3 3 5 0 8s3 5 0 8',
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
  IconMarusia: assistant('#2D81E0', 'M7.800 16V8l4.200 5.500L16.200 8v8'),
  IconPriorityFilled: solidSign(solids.flag),
  IconRoomOrderFilledAdd: solidSign(`${door}M17.500 15h2v2.500H22v2h-2.500V22h-2v-2.500H15v-2h2.500z`),
  IconRoomOrderFilledDelete: solidSign(`${door}M15 17.500h7v2h-7z`),
  IconRoomSeparatorFilled: solidSign(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM11 10h2V3h-2zM11 21h2v-7h-2z',
  ),
  IconSberSalut: assistant('#2BA37C', 'M15.500 9a4.500 4.500 0 1 0 0 6'),
  IconSettingsFilled: solidSign(solids.gear),
  IconUmbrella: solidSign(solids.umbrella),
  IconWaterLevel: {
    size: 24,
    color: 'icon.primary',
    layers: [
      {
        d: 'M12 3c-2.500 4-7 7-7 11.500a7 7 0 0 0 14 0C19 10 14.500 7 12 3z',
        stroke: 'color',
        strokeWidth: 2.5,
      },
      {d: 'M5 13.500h14a7 7 0 0 1-14 1.500z', fill: 'color'},
    ],
  },
  IconWave: waves(12),
  IconWave2: waves(9, 15),
} satisfies Record<string, Drawing>;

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
  const transform = `rotate(${turn} 12 12)`;
  const plate = 'M12 1.500c4 4 6.500 9 6.500 14v5a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-5c0-5 2.500-10 6.500-14z';
  const line: Layer = {stroke: 'color', strokeWidth: 1.2, transform, ...round};
  return {
    size: 24,
    color: 'icon.primary',
    layers: [
      {d: plate, transform},
      {d: plate, ...line},
      {
        d: 'M12 6.500v.010M9.500 10.500v.010M14.500 10.500v.010M8.500 14.500v.010M15.500 14.500v.010M8.500 18.500v.010M15.500 18.500v.010M12 12v6',
        ...line,
      },
    ],
  };
}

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
