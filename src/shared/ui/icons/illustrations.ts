/*
 * Composes larger pictures from shapes of their own and from the line signs used for small icons.
 * The helpers below turn a sign's path into layers, scaled and placed around a point, and the
 * results are spread among the other layers. Their order matters: what comes later covers what
 * comes before.
 */
import {deviceSigns} from './device-signs';
import {circle, type Drawing, type Layer, round} from './drawing';
import {lines} from './signs';

/** Pictures that stand for a page or for what is missing from it. */
export const illustrations = {
  // The disc grows with the picture, the cook does not.
  IconChief: {
    size: 200,
    viewBox: 'canvas',
    reads: ['size'],
    layers: [
      {x: 0.5, y: 0, width: '100%', height: '100%', rx: '50%', fill: 'background.primary'},
      {
        d: 'M66 98c-20-1-30-17-24-33 5-13 20-18 33-13 7-17 43-17 50 0 13-5 28 0 33 13 6 16-4 32-24 33v14H66z',
        fill: 'text.primary',
      },
      {d: 'M66 118h68v10H66z', fill: 'text.primary'},
      {
        d: 'M100 146c8-9 22-9 27 0 3 6 10 7 15 3-2 14-16 20-27 16-7-2-12-7-15-12-3 5-8 10-15 12-11 4-25-2-27-16 5 4 12 3 15-3 5-9 19-9 27 0z',
        fill: 'text.primary',
      },
    ],
  },
  IconConnectionOnboarding: {
    size: 302,
    color: 'icon.primary',
    layers: [
      {
        d: circle(151, 151, 112),
        stroke: 'content.surface',
        strokeWidth: 4,
        strokeDasharray: [1, 11],
        ...round,
      },
      {
        x: 96,
        y: 36,
        width: 110,
        height: 230,
        rx: 22,
        fill: 'background.primary',
        stroke: 'color',
        strokeWidth: 5,
      },
      {x: 106, y: 46, width: 90, height: 210, rx: 13, fill: 'content.surface'},
      {d: 'M141 56h20', stroke: 'color', strokeWidth: 5, ...round},
      ...sign(lines.IconHome, 151, 136, 2.8, 'color'),
      {d: 'M128 200h46', stroke: '#E40521', strokeWidth: 16, ...round},
      ...station(deviceSigns.IconDeviceTeapot, 49, 95),
      ...station(deviceSigns.IconDeviceVacuum, 253, 95),
      ...station(deviceSigns.IconDeviceCooker, 49, 207),
      ...station(lines.IconLightOff, 253, 207),
    ],
  },
  IconDeviceEmpty: nothing(deviceSigns.IconDeviceTeapot),
  IconHistoryEmptyList: nothing(lines.IconTimespendBack),
  IconIllustrationTimer: {
    size: 138,
    color: 'icon.primary',
    layers: [
      {x: 8, y: 8, width: 122, height: 122, rx: 28, fill: 'color'},
      {d: circle(69, 48, 26), fill: 'onColor'},
      {d: 'M69 48 79 34M69 27v4M48 48h4M86 48h4', stroke: 'color', strokeWidth: 5, ...round},
      {
        d: 'M46 84c8 0 10 7 10 14s-3 18-10 18-10-11-10-18 2-14 10-14zM92 84c8 0 10 7 10 14s-3 18-10 18-10-11-10-18 2-14 10-14z',
        fill: 'onColor',
      },
    ],
  },
  IconLinksEmpty: nothing(lines.IconLink),
  IconNotificationEmpty: nothing(lines.IconBellOffOutline),
  IconVoiceAssistants: {
    size: 138,
    color: 'icon.primary',
    layers: [
      {
        d: 'M69 4c37 0 66 27 66 61s-29 61-66 61c-9 0-18-2-26-5l-29 12a4 4 0 0 1-5-5l8-26C8 91 3 78 3 65 3 31 32 4 69 4z',
        fill: 'color',
      },
      {
        d: 'M33 58v14M51 46v38M69 34v62M87 46v38M105 58v14',
        stroke: 'content.onColor',
        strokeWidth: 9,
        ...round,
      },
    ],
  },
} satisfies Record<string, Drawing>;

/**
 * The disc touches all four edges, as its radius is half the size of 120. The sign becomes 24 ×
 * 2.6 = 62.4 wide and so keeps well inside. A caller's `color` changes the sign but not the disc.
 */
function nothing(d: string): Drawing {
  return {
    size: 120,
    color: 'icon.disable',
    layers: [{d: circle(60, 60, 60), fill: 'content.surface'}, ...sign(d, 60, 60, 2.6, 'color')],
  };
}

/**
 * The disc is filled so that it hides the dotted ring beneath it; for that the ring has to come
 * earlier in the layers. Centres such as (49, 95) lie about 116 from the ring's centre, close to
 * its radius of 112.
 */
function station(d: string, x: number, y: number): Layer[] {
  return [
    {d: circle(x, y, 33), fill: 'background.primary', stroke: 'color', strokeWidth: 4},
    ...sign(d, x, y, 1.55, '#E40521'),
  ];
}

function sign(d: string, x: number, y: number, scale: number, stroke: string): Layer[] {
  // Read from right to left: the middle of the 24 grid moves to the origin, is scaled there and
  // then goes to the point. At (151, 136) with scale 2.8 the grid's corner (0, 0) lands on (117.4,
  // 102.4).
  const transform = `translate(${x} ${y}) scale(${scale}) translate(-12 -12)`;
  // The transform scales the line as well: 1.7 becomes 4.76 at 2.8, but about 2.6 at 1.55.
  return [{d, stroke, strokeWidth: 1.7, transform, ...round}];
}
