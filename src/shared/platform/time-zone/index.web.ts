import type {TimeZone} from './types';

/** A browser follows the zone by itself. */
export const timeZone: TimeZone = {follow: () => undefined};
