import type {ParamListBase} from '@react-navigation/native';
import type {NativeStackNavigationOptions, NativeStackNavigationProp} from '@react-navigation/native-stack';
import {useCallback} from 'react';
import {useSteadyFont} from '@/shared/ui/atoms/typography';
import {useTheme} from '@/shared/ui/theme';
import {BackItem} from './header-items';

export const screenOptions: NativeStackNavigationOptions = {
  headerTitle: '',
  headerBackTitle: '',
  headerShadowVisible: false,
  title: '',
};

type Navigation = NativeStackNavigationProp<ParamListBase>;

// A browser would lay a long title over the header's items; the phone's own header knows where they are.
const besideItems = {
  headerLeftContainerStyle: {minWidth: 'auto'},
  headerTitleContainerStyle: {flexShrink: 1},
  headerRightContainerStyle: {minWidth: 'auto'},
};

/** The header that every stack shares: a centred title, and an arrow wherever there is a way back. */
export const useDefaultStackScreenOptions = () => {
  const {palette, typography} = useTheme();
  const titleFont = useSteadyFont(typography.text1); // the header keeps its height
  return useCallback(
    ({navigation}: {navigation: Navigation}): NativeStackNavigationOptions => ({
      ...screenOptions,
      ...besideItems,
      headerTitleAlign: 'center',
      headerStyle: {backgroundColor: palette.background.primary},
      headerTitleStyle: {...titleFont, color: palette.text.primary},
      headerBackVisible: false,
      headerLeft: () => navigation.canGoBack() && <BackItem onPress={navigation.goBack} />,
    }),
    [palette, titleFont],
  );
};
