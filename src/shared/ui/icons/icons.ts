/*
 * Holds the drawings by name and makes a component of each as the module loads, so a lookup only
 * picks one that is ready. Signs given as bare path data are wrapped into line drawings first; the
 * others are written out as layers.
 */
import {createIcon, type IconComponent} from './create-icon';
import type {Drawing} from './drawing';
import type {IconName} from './icon-name';
import {signs} from './signs';

/**
 * Two half circles, from (12, 2) down to (12, 22) and back, because a single arc that ends where
 * it starts draws nothing.
 */
const disc = 'M12 2a10 10 0 1 0 0 20a10 10 0 1 0 0-20Z';
const tick = 'm7.5 12.5 3 3 6-6.5';
/**
 * `fill` is only the default for `color`, so a caller can recolour the box, while the tick keeps
 * `ink`.
 */
const boxWithTick = (fill: string, ink: string): Drawing => ({
  size: 24,
  color: fill,
  layers: [
    {x: 2, y: 2, width: 20, height: 20, rx: 4, fill: 'color'},
    {d: tick, stroke: ink, strokeWidth: 2},
  ],
});

const brandMark: Drawing = {
  size: 24,
  layers: [{d: 'M18.5 7a8 8 0 1 0 0 10', stroke: 'color', strokeWidth: 4}],
};

/**
 * The signs are spread first, so an entry below replaces a sign of the same name. Each `IconName`
 * needs an entry, since the cast on `icons` hides a missing one from the compiler.
 */
const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(
    Object.entries(signs).map(([name, d]): [string, Drawing] => [
      name,
      {
        size: 24,
        layers: [{d, stroke: 'color', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round'}],
      },
    ]),
  ),
  IconCorvaneC: brandMark,
  // Not drawn yet.
  IconArrowLeftRight: brandMark,
  IconCheckOffAll: brandMark,
  IconCheckOnAll: brandMark,
  IconConnectionOnboarding: brandMark,
  IconFilter: brandMark,
  IconHeater: brandMark,
  IconInformationInfoRound: brandMark,
  IconIronBottom: brandMark,
  IconIronLeft: brandMark,
  IconIronRight: brandMark,
  IconIronTop: brandMark,
  IconNetworkMarkOn: brandMark,
  IconPotArrow: brandMark,

  IconDot: {
    size: 16,
    color: 'content.onColor',
    layers: [
      {d: 'M8 0a8 8 0 1 0 0 16a8 8 0 1 0 0-16Z', fill: 'color'},
      {d: 'M8 4a4 4 0 1 0 0 8a4 4 0 1 0 0-8Z', fill: '#E40521'},
    ],
  },
  IconCheckboxActive: boxWithTick('#E40521', 'button.tertiary'),
  IconCheckboxDisabled: boxWithTick('#E6E6E6', 'gray'),
  IconStarOn: {
    size: 24,
    color: '#191919',
    layers: [
      {d: disc, fill: 'color'},
      {
        d: 'm12 6 1.9 3.9 4.3.6-3.1 3 .7 4.3L12 15.800l-3.800 2 .7-4.300-3.100-3 4.300-.6Z',
        fill: 'icon.onColor',
      },
    ],
  },
};

/** Every icon by its name. */
export const icons = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [name, createIcon(name, drawing)]),
) as Record<IconName, IconComponent>;

/** The icon of exactly this name, whatever the text may be; undefined when there is none. */
export function findIcon(name: string | null | undefined): IconComponent | undefined {
  // `Object.hasOwn` keeps inherited names such as `toString` from being found.
  return name && Object.hasOwn(icons, name) ? icons[name as IconName] : undefined;
}
