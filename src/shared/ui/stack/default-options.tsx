import type {ParamListBase} from '@react-navigation/native';
import type {NativeStackNavigationOptions, NativeStackNavigationProp} from '@react-navigation/native-stack';
import {useCallback} from 'react';
import {useTheme} from '@/shared/ui/theme';
import {BackItem} from './header-items';

export const screenOptions: NativeStackNavigationOptions = {
  headerTitle: '',
  headerBackTitle: '',
  headerShadowVisible: false,
  title: '',
};

type Navigation = NativeStackNavigationProp<ParamListBase>;

// A browser would lay a long title over the arrow; the phone's own header knows where its items are.
const besideItems = {marginHorizontal: 16};

/** The header that every stack shares: a centred title, and an arrow wherever there is a way back. */
export const useDefaultStackScreenOptions = () => {
  const {palette, typography} = useTheme();
  return useCallback(
    ({navigation}: {navigation: Navigation}): NativeStackNavigationOptions => ({
      ...screenOptions,
      headerTitleAlign: 'center',
      headerStyle: {backgroundColor: palette.background.primary},
      headerTitleStyle: {...typography.text1, ...besideItems, color: palette.text.primary},
      headerBackVisible: false,
      headerLeft: () => navigation.canGoBack() && <BackItem onPress={navigation.goBack} />,
    }),
    [palette, typography],
  );
};
