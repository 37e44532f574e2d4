/*
 * Draws a browser page of the stories that the address picks. Path and theme are read once, as the
 * module loads; a link loads the page anew, and so they are read again. One match fills the
 * screen, several stand in a scrolled column, and an empty path gives the list of links.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {ScrollView, Text, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {queryClient} from '@/shared/api/query';
import {screen} from '@/shared/platform/screen';
import {darkTheme, lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {type Story, stories} from './stories';

const {pathname, search} = globalThis.location;
/**
 * '/stories/shared/ui' becomes 'shared/ui'; '/stories' becomes an empty string, which stands for
 * the full list.
 */
const wanted = decodeURI(pathname).replace(/^\/stories\/?/, '');
const theme = search.includes('theme=dark') ? darkTheme : lightTheme;
screen.setTheme(theme.name);

/**
 * Each component apart from the app. /stories lists them all; /stories/FOLDER shows those below a folder one under
 * the other, /stories/FOLDER/FILE/NAME one alone on the whole screen. ?theme=dark gives the dark theme.
 */
export const AllStories = () => {
  // The added slashes make whole folder names match: 'shared/ui' finds 'shared/ui/button/Primary'
  // but not 'shared/ui-kit/button/Primary'. An empty path finds nothing here, as the list of links
  // is drawn from all the stories instead.
  const shown = stories.filter(({path}) => wanted && `${path}/`.startsWith(`${wanted}/`));
  // A folder that holds a single story is shown like a story named in full.
  const [only] = shown.length === 1 ? shown : [];
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={{flex: 1, backgroundColor: theme.palette.background.primary}}>
        <ThemeProvider theme={theme}>
          <QueryClientProvider client={queryClient}>
            {only ? (
              <only.View />
            ) : (
              <ScrollView>{wanted ? shown.map(inRow) : stories.map(asLink)}</ScrollView>
            )}
          </QueryClientProvider>
        </ThemeProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
};

const inRow = ({path, View: StoryView}: Story) => (
  <View key={path} style={{padding: 16}}>
    <Text style={{color: theme.palette.text.disable, marginBottom: 8}}>{path}</Text>
    <StoryView />
  </View>
);

/**
 * The query is carried over to the next address, so the dark theme outlasts the loading of the
 * page.
 */
const asLink = ({path}: Story) => (
  <Text
    key={path}
    role="link"
    onPress={() => globalThis.location.assign(`/stories/${path}${search}`)}
    style={{color: theme.palette.text.link, padding: 8}}
  >
    {path}
  </Text>
);
