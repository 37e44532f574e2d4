import type {CrashReports} from './types';

/** The browser's console is the crash reporter here: the journeys fail on what it holds. */
export const crashReports: CrashReports = {
  start: () => undefined,
  wrap: root => root,
  capture: error => console.error(error),
};
