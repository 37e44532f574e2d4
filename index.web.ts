import {registerRootComponent} from 'expo';
import {lazy} from 'react';
import {RootWithErrorBoundary, start} from '@/shell';

start();

// A browser draws only when it is next asked for a frame. One that waits already shows the first screen at once.
const keepFramesComing = () => {
  if (!document.querySelector('#root > *')) requestAnimationFrame(keepFramesComing);
};
keepFramesComing();

// In the browser the components can also be looked at apart from the app. The app's own build does without them.
if (process.env.EXPO_PUBLIC_STORIES !== 'none' && location.pathname.startsWith('/stories')) {
  // Their code can only be fetched once a root is registered.
  registerRootComponent(lazy(async () => ({default: (await import('@/shell/stories')).Root})));
} else {
  registerRootComponent(RootWithErrorBoundary);
}
