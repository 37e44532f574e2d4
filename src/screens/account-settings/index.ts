import type {SettingsRoutes} from '@/shared/routes';
import type {RouteTable} from '@/shared/ui/stack';
import {AccountPasswordUpdateScreen} from './account-password-update-screen';
import {AccountUpdateScreen} from './account-update-screen';
import {AccountPasswordUpdateSuccessScreen, AccountUpdateSuccessScreen} from './success-screens';

/** The part of the settings that belongs to the account. */
export const accountSettingsRoutes = {
  accountUpdate: {screen: AccountUpdateScreen, header: 'Профиль'},
  accountUpdateSuccess: {screen: AccountUpdateSuccessScreen, header: false},
  accountPasswordUpdate: {screen: AccountPasswordUpdateScreen, header: 'Пароль'},
  accountPasswordUpdateSuccess: {screen: AccountPasswordUpdateSuccessScreen, header: false},
} satisfies Partial<RouteTable<SettingsRoutes>>;
