/** The gate that the root shows; "unlocked" and "locked" open the app, for a user and for nobody. */
export type RootAppState =
  'techWorks' | 'update' | 'notificationLocation' | 'requestNotificationsPermission' | 'unlocked' | 'locked';

type Conditions = {
  isAppAvailable: boolean;
  needsUpdate: boolean;
  isLoggedIn: boolean;
  /** Only Android devices are found with the location services. */
  needsLocation: boolean;
  needsNotificationsPermission: boolean;
};

/** The first gate that holds decides what is shown. */
export const gateFor = (conditions: Conditions): RootAppState => {
  if (!conditions.isAppAvailable) return 'techWorks';
  if (conditions.needsUpdate) return 'update';
  if (!conditions.isLoggedIn) return 'locked';
  if (conditions.needsLocation) return 'notificationLocation';
  if (conditions.needsNotificationsPermission) return 'requestNotificationsPermission';
  return 'unlocked';
};

/** True when the installed version is lower. A part that is missing or no number counts as 0, a version without any is not judged. */
export const versionComparator = (minimum: string, installed: string) => {
  if (!/\d/.test(installed)) return false;
  const least = parts(minimum);
  const own = parts(installed);
  const differences = [...Array(Math.max(least.length, own.length))].map(
    (_, at) => (own[at] ?? 0) - (least[at] ?? 0),
  );
  return (differences.find(Boolean) ?? 0) < 0;
};

const parts = (version: string) => version.split('.').map(part => Number(part) || 0);
