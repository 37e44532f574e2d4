import {deviceSigns} from './device-signs';
import {circle, type Drawing, type Layer, round} from './drawing';
import {lines} from './signs';

/** Pictures that stand for a page or for what is missing from it. */
export const illustrations = {
  IconConnectionOnboarding: {
    size: 302,
    color: 'icon.primary',
    layers: [
      {
        d: circle(151, 151, 104),
        stroke: 'content.surface',
        strokeWidth: 3,
        strokeDasharray: [2, 10],
        ...round,
      },
      {
        x: 102,
        y: 62,
        width: 98,
        height: 186,
        rx: 18,
        fill: 'background.primary',
        stroke: 'color',
        strokeWidth: 5,
      },
      {x: 111, y: 71, width: 80, height: 168, rx: 10, fill: 'content.surface'},
      {d: 'M141 80h20', stroke: 'color', strokeWidth: 5, ...round},
      ...sign(lines.IconHome, 151, 146, 2.4, 'color'),
      {d: 'M131 196h40', stroke: '#E40521', strokeWidth: 12, ...round},
      ...station(deviceSigns.IconDeviceTeapot, 52, 104),
      ...station(deviceSigns.IconDeviceVacuum, 250, 104),
      ...station(deviceSigns.IconDeviceCooker, 60, 208),
      ...station(lines.IconLightOff, 242, 208),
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

function nothing(d: string): Drawing {
  return {
    size: 120,
    color: 'icon.disable',
    layers: [{d: circle(60, 60, 60), fill: 'content.surface'}, ...sign(d, 60, 60, 2.6, 'color')],
  };
}

function station(d: string, x: number, y: number): Layer[] {
  return [
    {d: circle(x, y, 30), fill: 'background.primary', stroke: 'color', strokeWidth: 4},
    ...sign(d, x, y, 1.4, '#E40521'),
  ];
}

function sign(d: string, x: number, y: number, scale: number, stroke: string): Layer[] {
  const transform = `translate(${x} ${y}) scale(${scale}) translate(-12 -12)`;
  return [{d, stroke, strokeWidth: 1.7, transform, ...round}];
}
