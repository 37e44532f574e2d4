import type {StackRoutes} from '@/shared/routes';
import {lazyScreen, type RouteRow} from '@/shared/ui/stack';

export type RecipesOfDevice = {cmsDeviceId: number; deviceName: string};

// Apart from the families, so that none of them loads it before it is opened.
const RecipeNavigatorConnector = lazyScreen('RecipeNavigatorConnector', () => import('@/screens/recipes'));

/** The recipe book in a family's stack. A recipe that is started leads back to the control page. */
export const recipesRow = <Own extends StackRoutes>(
  controlPage: keyof Own & string,
): RouteRow<RecipesOfDevice> => ({
  screen: ({cmsDeviceId, deviceName}) => (
    <RecipeNavigatorConnector
      cmsDeviceId={cmsDeviceId}
      deviceName={deviceName}
      deviceHomeScreen={controlPage}
    />
  ),
  header: false,
});
