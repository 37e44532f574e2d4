/**
 * Names the three routes of the vacuum cleaner, none with parameters.
 */
export type VacuumCleanerRoutes = {
  vacuumCleanerHome: undefined;
  vacuumCleanerSchedule: undefined;
  vacuumCleanerSettings: undefined;
};
