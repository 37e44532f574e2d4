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

/**
 * Drawings, or the lines of a sign. They are read one after the other until an icon is found: the first screen finds its
 * own in the first ones, and waits for no others.
 */
const groups = [
  () => marks,
  () => smallDrawings,
  () => lines,
  () => deviceSigns,
  () => onDisc,
  () => calendars,
  () => appliances,
  () => illustrations,
  () => resultPictures,
] as const;

type NameIn<Group> = Group extends () => infer Drawings ? keyof Drawings : never;
type FlagName = `IconFlag${(typeof flagCodes)[number]}`;
export type IconName = NameIn<(typeof groups)[number]> | FlagName;
export type IconComponent = ComponentType<IconProps>;

const made = new Map<string, IconComponent>();

/** The icon of exactly this name, whatever text it may be; undefined when there is none. */
export function findIcon(name: string | null | undefined): IconComponent | undefined {
  if (!name) return undefined;
  return made.get(name) ?? (flagOf(name) || drawingOf(name) ? iconOf(name as IconName) : undefined);
}

/** Its drawing is looked up when it is first drawn. */
export function iconOf(name: IconName): IconComponent {
  const icon = made.get(name) ?? make(name);
  made.set(name, icon);
  return icon;
}

export const allNames = () =>
  [
    ...groups.flatMap(group => Object.keys(group())),
    ...flagCodes.map(code => `IconFlag${code}`),
  ] as IconName[];

function make(name: IconName): IconComponent {
  const code = flagOf(name);
  let drawing: Drawing | undefined;
  const icon: IconComponent = props => {
    if (code) return <Flag code={code} {...props} />;
    drawing ??= drawingOf(name) as Drawing;
    return <Picture drawing={drawing} {...props} />;
  };
  icon.displayName = name;
  return icon;
}

const flagOf = (name: string) => flagCodes.find(code => name === `IconFlag${code}`);

function drawingOf(name: string): Drawing | undefined {
  for (const group of groups) {
    const drawings: Record<string, Drawing | string> = group();
    const found = Object.hasOwn(drawings, name) ? drawings[name] : undefined;
    if (found) return typeof found === 'string' ? lineSign(found) : found;
  }
}
