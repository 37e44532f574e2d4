/*
 * Wraps the root navigator in the providers that the screens need, from the environment on the
 * outside to the snack bar within. One appearance setting decides the status bar, the theme and
 * what the platform's screen is told, so the three change together.
 */
import {SafeAreaProviderCompat} from '@react-navigation/elements';
import {QueryClientProvider} from '@tanstack/react-query';
import {useEffect} from 'react';
import {StatusBar} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {useAppearance} from '@/entities/appearance';
import {queryClient} from '@/shared/api/query';
import {screen} from '@/shared/platform/screen';
import {darkTheme, lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {EnvironmentConnector} from './developer-tool';
import {followFirstLink, RootNavigatorConnector} from './root';
import {SnackBarConnector} from './snack-bar-connector';

/** Everything that the whole app shares, around the root of its screens. */
export const App = () => {
  // With no dependencies this runs after the first draw and not on later ones.
  useEffect(followFirstLink, []);
  // Any value but 'light' counts as dark.
  const isLight = useAppearance().appAppearance === 'light';
  // This runs after drawing, at the start and whenever the choice flips, as the platform's screen
  // stands outside the tree and no provider reaches it.
  useEffect(() => screen.setTheme(isLight ? 'light' : 'dark'), [isLight]);
  return (
    <EnvironmentConnector>
      <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
        <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />
        <GestureHandlerRootView style={{flex: 1}}>
          <ThemeProvider theme={isLight ? lightTheme : darkTheme}>
            <QueryClientProvider client={queryClient}>
              <SnackBarConnector>
                <RootNavigatorConnector />
              </SnackBarConnector>
            </QueryClientProvider>
          </ThemeProvider>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </EnvironmentConnector>
  );
};
