export type KettleRoutes = {
  kettleHome: undefined;
  kettleLighting: undefined;
  kettleRecipes: {deviceName: string; cmsDeviceId: number};
};
