/** The screens of a coffee maker that its pages open by name. */
export type CoffeeMakerRoutes = {
  /** The times are those of its own clock. */
  coffeeMakerDelayTimer: {deviceId: string; defaultHours: number; defaultMinutes: number};
  coffeeMakerRecipes: {deviceId: string; deviceName: string; cmsDeviceId: number};
};
