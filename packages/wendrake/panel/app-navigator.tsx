/*
 * Hands the two pages to the tab view, which starts with the first of them.
 */
import {HomePage} from '../api-list/home-page';
import {SettingsPage} from '../mock-servers/settings-page';
import {type Tab, Tabs} from './tabs';

const tabs: Tab[] = [
  {routeName: 'home', label: 'Home', icon: 'home', page: HomePage},
  {routeName: 'settings', label: 'Settings', icon: 'settings', page: SettingsPage},
];

export const AppNavigator = () => <Tabs tabs={tabs} />;
