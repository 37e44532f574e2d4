import {DarkTheme, DefaultTheme, NavigationContainer, useNavigation} from '@react-navigation/native';
import {memo, useEffect} from 'react';
import {useAppearance} from '@/entities/appearance';
import {AuthNavigatorConnector} from '@/screens/accounts';
import {
  AppMaintenanceScreen,
  AppUpdateScreen,
  NotificationLocationScreen,
  NotificationsRequestPermissionScreen,
} from '@/screens/gates';
import {backButton} from '@/shared/platform/back-button';
import type {WebViewRoutes} from '@/shared/routes';
import {lazyScreen, RouteStack, type RouteTable} from '@/shared/ui/stack';
import {ProtectedNavigatorConnector} from '../signed-in';
import type {RootAppState} from './gate';
import {useProtectedDynamicLinks} from './links';
import type {RootRoutes} from './routes';

const WebViewScreen = lazyScreen('WebViewScreen', () => import('@/screens/web-view'));

/** One screen a state. The code of the others doesn't run. */
const stateRoutes: Record<RootAppState, Partial<RouteTable<RootRoutes>>> = {
  techWorks: {techWorks: {screen: () => <AppMaintenanceScreen />, header: false}},
  update: {update: {screen: () => <AppUpdateScreen />, header: false}},
  notificationLocation: {notificationLocation: {screen: () => <NotificationLocationScreen />, header: false}},
  requestNotificationsPermission: {
    requestNotificationsPermission: {screen: () => <NotificationsRequestPermissionScreen />, header: false},
  },
  unlocked: {protected: {screen: () => <ProtectedNavigatorConnector />, header: false}},
  locked: {auth: {screen: AuthNavigatorConnector, header: false}},
};

const webView: RouteTable<WebViewRoutes> = {webView: {screen: WebViewScreen}};

export const RootNavigator = ({appState, isSettled}: {appState: RootAppState; isSettled: boolean}) => {
  const {appAppearance} = useAppearance();
  return (
    // Another state begins anew: a web page left open over the last one would have no way back.
    <NavigationContainer
      key={appState}
      theme={appAppearance === 'dark' ? DarkTheme : DefaultTheme}
      documentTitle={ownTitle}
      navigationInChildEnabled
    >
      <Screens appState={appState} />
      <BackButton />
      {/* A gate that closes late would take the link's screen along. */}
      <ProtectedLinks isOpen={appState === 'unlocked' && isSettled} />
    </NavigationContainer>
  );
};

/** The browser's tab keeps the app's name: the screens have none of their own. */
const ownTitle = {enabled: false};

// Much that the gates look at comes in while the app starts: only another state draws all screens anew.
const Screens = memo(({appState}: {appState: RootAppState}) => (
  <RouteStack routes={{...stateRoutes[appState], ...webView}} />
));

const BackButton = () => {
  const screens = useNavigation();
  useEffect(() => backButton.follow(screens), [screens]);
  return null;
};

const ProtectedLinks = ({isOpen}: {isOpen: boolean}) => {
  useProtectedDynamicLinks({isProtectedScreensAllowed: isOpen});
  return null;
};
