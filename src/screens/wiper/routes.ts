/**
 * Names the single route of the wiper, which takes no parameters.
 */
export type WiperRoutes = {
  wiperHome: undefined;
};
