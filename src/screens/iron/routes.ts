/**
 * Names the iron's only route, its control page.
 */
export type IronRoutes = {
  ironHome: undefined;
};
