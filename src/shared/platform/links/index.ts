import {openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';
import notifications from 'react-native-notify-kit';
import type {Links} from './types';

const toAppSettings = () => void Linking.openSettings();

export const links: Links = {
  open: async link => void (await Linking.openURL(link)),
  openInApp: async link => void (await openBrowserAsync(link)),
  openAppSettings: toAppSettings,
  openWiFiSettings: () => {
    if (Platform.OS === 'android') Linking.sendIntent('android.settings.WIFI_SETTINGS').catch(toAppSettings);
    else toAppSettings();
  },
  openNotificationSettings: () => void notifications.openNotificationSettings(),
  first: () => Linking.getInitialURL(),
  onLink: listener => {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
};
