import {ComingSoon, RouteStack, type RouteTable} from '@/shared/ui/stack';
import type {RecipeRoutes} from './routes';

type Props = {
  cmsDeviceId: number;
  deviceName: string;
  /** The route of the device's control page, which a started recipe leads back to. */
  deviceHomeScreen: string;
};

const routes: RouteTable<RecipeRoutes, Props> = {
  Recipes: {screen: ComingSoon, header: 'Рецепты'},
};

export const RecipeNavigatorConnector = (props: Props) => <RouteStack routes={routes} params={props} />;
