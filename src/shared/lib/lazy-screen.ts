import {type ComponentType, lazy} from 'react';

/** A screen by its name in a module that loads when the screen is first drawn. */
export const lazyScreen = <Name extends string, Props>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<Props>>>,
) => lazy(async () => ({default: (await load())[name]}));
