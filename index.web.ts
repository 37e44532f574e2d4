import {registerRootComponent} from 'expo';
import type {ComponentType} from 'react';
import {lazyScreen} from '@/shared/lib/lazy-screen';
import {RootWithErrorBoundary, start} from '@/shell';

start();

let Root: ComponentType = RootWithErrorBoundary;

// In the browser the components can also be looked at apart from the app. The app's own build does without them.
if (process.env.EXPO_PUBLIC_STORIES !== 'none') {
  if (location.pathname.startsWith('/stories')) {
    Root = lazyScreen('Catalogue', () => import('@/shell/catalogue'));
  }
}

registerRootComponent(Root);
