/*
 * Opens addresses and settings through the phone's system, and passes on the links that reach the
 * app. Android has its Wi-Fi and notification pages opened directly; elsewhere the app's own
 * settings page takes their place.
 */
import {openBrowserAsync, WebBrowserPresentationStyle} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';
import notifications from 'react-native-notify-kit';
import type {Links} from './types';

const toAppSettings = () => void Linking.openSettings();

const inAppBrowser = {
  showTitle: true,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: true,
  presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
};

export const links: Links = {
  open: async address => void (await Linking.openURL(address)),
  openInApp: async address => {
    // Only a failure of `Linking` as well reaches the caller.
    await openBrowserAsync(address, inAppBrowser).catch(() => Linking.openURL(address));
  },
  openAppSettings: toAppSettings,
  openWiFiSettings: () => {
    // A phone that refuses the intent still shows the app's settings.
    if (Platform.OS === 'android') Linking.sendIntent('android.settings.WIFI_SETTINGS').catch(toAppSettings);
    else toAppSettings();
  },
  openNotificationSettings: () => {
    if (Platform.OS === 'android') notifications.openNotificationSettings();
    else toAppSettings();
  },
  // Covers the link that started the app; `onLink` hears those that come while it runs.
  first: () => Linking.getInitialURL(),
  onLink: listener => {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
};
