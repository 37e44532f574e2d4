import type {ComponentType} from 'react';
import {appliances} from './appliances';
import {calendars} from './calendars';
import {deviceSigns} from './device-signs';
import {type Drawing, lineSign} from './drawing';
import {Flag} from './flag';
import {flagCodes} from './flag-codes';
import {illustrations} from './illustrations';
import {marks} from './marks';
import {onDisc} from './on-disc';
import {type IconProps, Picture} from './picture';
import {resultPictures} from './result-pictures';
import {lines} from './signs';
import {smallDrawings} from './small-drawings';

const signs = {...lines, ...deviceSigns};

const drawings = {
  ...(Object.fromEntries(Object.entries(signs).map(([name, d]) => [name, lineSign(d)])) as Record<
    keyof typeof signs,
    Drawing
  >),
  ...appliances,
  ...calendars,
  ...illustrations,
  ...marks,
  ...onDisc,
  ...resultPictures,
  ...smallDrawings,
};

export type IconName = keyof typeof drawings | `IconFlag${(typeof flagCodes)[number]}`;
export type IconComponent = ComponentType<IconProps>;

const components = [
  ...Object.entries(drawings).map(([name, drawing]) =>
    named(name, props => <Picture drawing={drawing} {...props} />),
  ),
  ...flagCodes.map(code => named(`IconFlag${code}`, props => <Flag code={code} {...props} />)),
];

/** Every icon by its name, in the order of the names. */
export const icons = Object.freeze(
  Object.fromEntries(components.sort(([one], [other]) => (one < other ? -1 : 1))),
) as Readonly<Record<IconName, IconComponent>>;

/** The icon of exactly this name, whatever text it may be; undefined when there is none. */
export function findIcon(name: string | null | undefined): IconComponent | undefined {
  return name && Object.hasOwn(icons, name) ? icons[name as IconName] : undefined;
}

function named(name: string, icon: IconComponent): [string, IconComponent] {
  icon.displayName = name;
  return [name, icon];
}
