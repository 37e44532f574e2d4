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
