import type {ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {type ComponentType, type ReactElement, Suspense} from 'react';
import {type Palette, useTheme} from '@/shared/ui/theme';
import {useDefaultStackScreenOptions} from './default-options';

const Stack = createNativeStackNavigator<ParamListBase>();

export type RouteRow = {
  /** Gets the route's params as props. Wrapped in `lazy`, it loads when first opened. */
  screen: ComponentType<never>;
  /** The header's title; false hides the header. The default is an empty one with the way back. */
  header?: string | false;
  /** For a page that is not drawn on the primary background. */
  headerBackground?: keyof Palette['background'];
  options?: NativeStackNavigationOptions;
};

/** The routes of a stack in order; the first is where it opens. */
export type RouteTable = Record<string, RouteRow>;

type Props = {
  routes: RouteTable;
  /** What every screen gets unless its opener says otherwise. */
  params?: object;
};

export const RouteStack = ({routes, params}: Props) => {
  const defaults = useDefaultStackScreenOptions();
  const {background} = useTheme().palette;
  return (
    <Stack.Navigator screenOptions={defaults} screenLayout={whenLoaded}>
      {Object.entries(routes).map(([name, {screen, ...row}]) => (
        <Stack.Screen
          key={name}
          name={name}
          getId={ofDevice}
          initialParams={params}
          options={{...headerOptions(row, background), ...row.options}}
        >
          {({route}) => <Screen of={screen} params={route.params} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
};

// A page of one device is never taken for the same page of another.
const ofDevice = ({params}: {params?: {deviceId?: string}}) => params?.deviceId;

const Screen = ({of, params}: {of: ComponentType<never>; params?: object}) => {
  const Drawn = of as ComponentType<object>;
  return <Drawn {...params} />;
};

const whenLoaded = ({children}: {children: ReactElement}) => <Suspense fallback={null}>{children}</Suspense>;

const headerOptions = (
  {header, headerBackground}: Omit<RouteRow, 'screen'>,
  colours: Palette['background'],
): NativeStackNavigationOptions => {
  if (header === false) return {headerShown: false};
  const headerStyle = headerBackground && {backgroundColor: colours[headerBackground]};
  return {headerTitle: header ?? '', ...(headerStyle && {headerStyle})};
};
