import {type ComponentType, lazy} from 'react';
import {delay} from './delay';

/** A screen by its name in a module that loads when the screen is first drawn. */
export const lazyScreen = <Name extends string, Props>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<Props>>>,
) => lazy(async () => ({default: (await untilReached(load))[name]}));

const RETRY_MS = 1000;

// A phone has the module. A browser fetches it, from a server that may be out of reach for a while.
const untilReached = async <Module>(load: () => Promise<Module>): Promise<Module> => {
  try {
    return await load();
  } catch (error) {
    if (!(error instanceof Error && error.name === 'AsyncRequireError')) throw error;
    await delay(RETRY_MS);
    return untilReached(load);
  }
};
