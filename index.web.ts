import {registerRootComponent} from 'expo';
import {RootWithErrorBoundary, start} from '@/shell';

start();

// In the browser the components can also be looked at apart from the app. The app's own build does without them.
if (process.env.EXPO_PUBLIC_STORIES !== 'none' && location.pathname.startsWith('/stories')) {
  import('@/shell/stories').then(({AllStories}) => registerRootComponent(AllStories));
} else {
  registerRootComponent(RootWithErrorBoundary);
}
