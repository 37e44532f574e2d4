import {allNames, type IconComponent, type IconName, iconOf} from './icons';

/** Every icon by its name, in the order of the names. */
export const icons = Object.freeze(
  Object.fromEntries(
    allNames()
      .sort()
      .map(name => [name, iconOf(name)]),
  ),
) as Readonly<Record<IconName, IconComponent>>;
