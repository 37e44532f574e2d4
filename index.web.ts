import {registerRootComponent} from 'expo';
import {lazyScreen} from '@/shared/lib/lazy-screen';
import {RootWithErrorBoundary, start} from '@/shell';

// In the browser the components can also be looked at apart from the app.
const Catalogue = lazyScreen('Catalogue', () => import('@/shell/catalogue'));

start();
registerRootComponent(location.pathname.startsWith('/stories') ? Catalogue : RootWithErrorBoundary);
