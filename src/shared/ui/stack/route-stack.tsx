import type {ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentType, ReactElement, ReactNode} from 'react';
import {presentId, usePresentId} from '@/shared/lib/appliance-ids';
import {CrashBoundary} from '@/shared/lib/crash-boundary';
import type {ScreenProps, StackRoutes} from '@/shared/routes';
import {Button} from '@/shared/ui/molecules';
import {type Palette, useTheme} from '@/shared/ui/theme';
import {useDefaultStackScreenOptions} from './default-options';
import {StandIn} from './stand-in';
import {TouchShield} from './touch-shield';

const Stack = createNativeStackNavigator<ParamListBase>();

export type RouteRow<Props = never> = {
  /** Gets what the route was opened with as props. */
  screen: (props: Props) => ReactNode;
  /** The header's title; false hides the header. The default is an empty one with the way back. */
  header?: string | false;
  /** For a page that is not drawn on the primary background. */
  headerBackground?: keyof Palette['background'];
  options?: NativeStackNavigationOptions;
};

/** The screens of a stack in order; the first is where it opens. `Given` is what the stack gives to each. */
export type RouteTable<Routes extends StackRoutes, Given extends object = object> = {
  [Name in keyof Routes]: RouteRow<ScreenProps<Routes[Name]> & Given>;
};

export type AnyRouteTable = Record<string, RouteRow>;

type Props = {
  routes: AnyRouteTable;
  /** What every screen gets unless its opener says otherwise. */
  params?: object;
};

export const RouteStack = ({routes, params}: Props) => {
  const defaults = useDefaultStackScreenOptions();
  const {background} = useTheme().palette;
  return (
    <Stack.Navigator screenOptions={defaults} layout={shielded} screenLayout={fallingAlone}>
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
const ofDevice = ({params}: {params?: OfDevice}) => params?.deviceId && presentId(params.deviceId);

type OfDevice = {deviceId?: string};

const Screen = ({of, params}: {of: RouteRow['screen']; params?: OfDevice}) => {
  const Drawn = of as ComponentType<OfDevice>;
  const deviceId = usePresentId(params?.deviceId);
  return <Drawn {...params} {...(deviceId && {deviceId})} />;
};

type Shielded = {state: {index: number; routes: {key: string}[]}; children: ReactNode};

const shielded = ({state, children}: Shielded) => (
  <TouchShield pageOnTop={state.routes[state.index]?.key}>{children}</TouchShield>
);

const fallingAlone = ({children}: {children: ReactElement}) => (
  <CrashBoundary instead={(_, tryAgain) => <FallenScreen onRetry={tryAgain} />}>{children}</CrashBoundary>
);

const FallenScreen = ({onRetry}: {onRetry: () => void}) => (
  <StandIn title="Что-то пошло не так!">
    <Button onPress={onRetry}>Попробовать снова</Button>
  </StandIn>
);

const headerOptions = (
  {header, headerBackground}: Omit<RouteRow, 'screen'>,
  colours: Palette['background'],
): NativeStackNavigationOptions => {
  if (header === false) return {headerShown: false};
  const headerStyle = headerBackground && {backgroundColor: colours[headerBackground]};
  return {headerTitle: header ?? '', ...(headerStyle && {headerStyle})};
};
