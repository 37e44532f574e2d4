/*
 * Shows the story catalogue inside the providers that it needs, with a button beneath it that puts
 * the app in its place. A single flag decides which of the two is drawn.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {Button} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import {queryClient} from '@/shared/api/query';
import {screen} from '@/shared/platform/screen';
import {RootWithErrorBoundary} from '../root-with-error-boundary';
import {CatalogueScreen} from './catalogue-screen';

/** Builds that show the stories start here; the app is one press away, with no way back. */
export const Root = () => {
  const [isAppShown, setIsAppShown] = useState(false);
  // An effect, so the splash goes after the first drawing has been committed rather than before
  // there is something to see.
  useEffect(() => screen.hideSplash(), []);
  // Stands after the hooks, as React needs the same hooks at each drawing. The catalogue is
  // unmounted with its providers, so the app is drawn without them around it.
  if (isAppShown) return <RootWithErrorBoundary />;
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={{flex: 1}}>
        <QueryClientProvider client={queryClient}>
          <CatalogueScreen />
        </QueryClientProvider>
        <SafeAreaView edges={['bottom']}>
          <Button title="Перейти к приложению" onPress={() => setIsAppShown(true)} />
        </SafeAreaView>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
};
