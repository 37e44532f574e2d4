/** The screens of a kettle that its pages open by name. */
export type KettleRoutes = {
  kettleLighting: {deviceId: string};
  kettleRecipes: {deviceId: string; deviceName: string; cmsDeviceId: number};
};
