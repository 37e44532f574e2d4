/*
 * Wraps the story browser in navigation, safe area and theme providers, and lays a button over it
 * that switches between light and dark. The theme's name is the one piece of state: the palette
 * for the components and the theme of the platform's screen both follow from it.
 */
import {NavigationContainer} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {screen} from '@/shared/platform/screen';
import {TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {darkTheme, lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {StoryBrowser} from './story-browser';

/** Each component apart from the app, in a theme that is chosen here. */
export const CatalogueScreen = () => {
  // Read from a provider above this component, not from the one drawn below; with none above, the
  // hook throws.
  const {top} = useSafeAreaInsets();
  const [themeName, setThemeName] = useState<'light' | 'dark'>('light');
  // Runs at mount too, so the screen has the light theme from the start and not just after the
  // first press.
  useEffect(() => screen.setTheme(themeName), [themeName]);
  const theme = themeName === 'light' ? lightTheme : darkTheme;
  const {gray, red} = theme.palette.colors;
  return (
    <NavigationContainer>
      <SafeAreaProvider>
        <ThemeProvider theme={theme}>
          <TouchableOpacity
            onPress={() => setThemeName(themeName === 'dark' ? 'light' : 'dark')}
            style={[styles.themeToggle, {top, backgroundColor: red.main}]}
          >
            <Typography variant="button2" color={gray.white} textTransform="uppercase">
              Change theme
            </Typography>
          </TouchableOpacity>
          <StoryBrowser />
        </ThemeProvider>
      </SafeAreaProvider>
    </NavigationContainer>
  );
};

/**
 * The button comes before the browser in the tree, so without the zIndex the browser would be
 * painted over it.
 */
const styles = StyleSheet.create({
  themeToggle: {
    position: 'absolute',
    right: 0,
    zIndex: 1,
    padding: 2,
    borderBottomLeftRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
