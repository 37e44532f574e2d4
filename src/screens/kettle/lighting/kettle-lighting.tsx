/*
 * Shows the kettle's two lights as top tabs, one for the night light and one for boiling. The
 * screen tracks the view, hands the device to useWayBackWhenLost and styles the tab bar. The state
 * of a light belongs to its tab's own component, which calls useLight with a fixed name and
 * spreads the result into the page.
 */
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs';
import type {LocalDevice} from '@/entities/device';
import {KettleBoiling, KettleNightLight} from '@/pages/kettle-lighting';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {drags} from '@/shared/platform/drags';
import {useSteadyFont} from '@/shared/ui/atoms/typography';
import {PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {useWayBackWhenLost} from '@/widgets/device-screen';
import {useLight} from './use-light';

type Props = {device: LocalDevice};

/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time, and React would remount both tabs and lose their state.
 */
const Tabs = createMaterialTopTabNavigator();

/** Each tab reads the kettle when it is first opened. */
export const KettleLighting = ({device}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: 'teapotBacklight'});
  useWayBackWhenLost(device);
  const {palette, typography} = useTheme();
  const labelFont = useSteadyFont(typography.text1);
  return (
    <Tabs.Navigator
      screenOptions={{
        lazy: true,
        swipeEnabled: drags.turnPages,
        // Stands in for a tab that has not been rendered yet, as when a swipe uncovers it before
        // it has the focus.
        lazyPlaceholder: () => <PageTemplate backgroundVariant="additional" />,
        tabBarStyle: {backgroundColor: palette.background.primary},
        tabBarLabelStyle: {...labelFont, textTransform: 'none'},
        tabBarActiveTintColor: palette.text.primary,
        tabBarInactiveTintColor: palette.text.primary,
        tabBarIndicatorStyle: {backgroundColor: palette.content.accent},
      }}
    >
      <Tabs.Screen name="nightLight" options={{title: 'Ночник'}}>
        {() => <NightLight device={device} />}
      </Tabs.Screen>
      <Tabs.Screen name="boiling" options={{title: 'Кипячение'}}>
        {() => <BoilLight device={device} />}
      </Tabs.Screen>
    </Tabs.Navigator>
  );
};

/**
 * A component of its own, so that useLight runs only when this tab is rendered; called in
 * KettleLighting, it would start on both lights at once.
 */
const NightLight = (props: Props) => <KettleNightLight {...useLight('night', props)} />;

const BoilLight = (props: Props) => <KettleBoiling {...useLight('boil', props)} />;
