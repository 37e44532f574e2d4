import {registerRootComponent} from 'expo';
import {lazy} from 'react';
import {App} from '@/shell/app';

// In the browser the components can also be looked at apart from the app.
const Catalogue = lazy(async () => ({default: (await import('@/shell/catalogue')).Catalogue}));

registerRootComponent(location.pathname.startsWith('/stories') ? Catalogue : App);
