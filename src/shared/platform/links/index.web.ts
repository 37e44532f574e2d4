/*
 * Opens addresses in tabs, asks the home to play the phone's settings, and hears later links from
 * it.
 */
import {config} from '@/shared/config';
import {home} from '../home-line';
import type {Links} from './types';

const openTab = async (address: string) => {
  // With `noopener` the browser returns null even for a tab that it opened, so null is no failure
  // for http and https.
  if (!window.open(address, '_blank', 'noopener') && !/^https?:/.test(address))
    throw new Error('Nothing opens this address');
};

export const links: Links = {
  open: openTab,
  openInApp: openTab,
  openAppSettings: () => void home.call('openSettings', 'app'),
  openWiFiSettings: () => {
    void home.call('openSettings', 'wifi');
    window.open(`${config.home}/web/wifi`, 'wifi');
  },
  openNotificationSettings: () => void home.call('openSettings', 'notifications'),
  first: async () => {
    // Kept, because `takeAddress` may turn `/share` into `/`: a second reading would give another
    // address.
    opened ??= takeAddress();
    return opened;
  },
  onLink: listener => home.on('linkOpened', listener),
};

let opened: string | null = null;

/** A link opens something once: whoever loads the page again doesn't press it again. */
const takeAddress = () => {
  if (!globalThis.location) return null;
  // Read before the address is replaced, so the caller still gets the full link.
  const {href, pathname} = location;
  if (pathname === '/share') history.replaceState(history.state, '', '/');
  return href;
};
