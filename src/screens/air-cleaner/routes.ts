/**
 * Route names of the air cleaner's stack; none takes params.
 */
export type AirCleanerRoutes = {
  airCleanerHome: undefined;
  airCleanerStopTimer: undefined;
  airCleanerDelay: undefined;
};
