import {home} from '../home-line';
import type {Links} from './types';

const openTab = async (link: string) => {
  if (!window.open(link, '_blank', 'noopener') && !/^https?:/.test(link))
    throw new Error('Nothing opens this link');
};

export const links: Links = {
  open: openTab,
  openInApp: openTab,
  openAppSettings: () => void home.call('openSettings', 'app'),
  openWiFiSettings: () => void home.call('openSettings', 'wifi'),
  openNotificationSettings: () => void home.call('openSettings', 'notifications'),
  first: async () => globalThis.location?.href ?? null,
  onLink: listener => home.on('linkOpened', listener),
};
