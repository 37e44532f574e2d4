import {registerRootComponent} from 'expo';
import {lazy} from 'react';
import {mendLists} from '@/shared/platform/browser-lists';
import {RootWithErrorBoundary, start} from '@/shell';

mendLists();
start();

// Frames come 16 ms apart, and only while somebody asks for them. With one on its way, the first screen doesn't wait.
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
