import {RouteStack} from '@/shared/ui/stack';
import {signedInRoutes} from './routes';

export const ProtectedNavigatorConnector = () => <RouteStack routes={signedInRoutes} />;
