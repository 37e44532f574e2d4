/**
 * Names the humidifier's screens, none of which takes parameters of its own.
 */
export type HumidifierRoutes = {
  humidifierHome: undefined;
  humidifierSchedule: undefined;
  humidifierLight: undefined;
  humidifierProgramm: undefined;
  humidifierStopTimer: undefined;
};
