/*
 * Offers the support form and the pages of its two outcomes as a part of the settings table.
 */
import type {SettingsRoutes} from '@/shared/routes';
import type {RouteTable} from '@/shared/ui/stack';
import {SupportFailScreen, SupportSuccessScreen} from './result-screens';
import {SupportScreen} from './support-screen';

/**
 * Neither outcome has a header or a swipe back, so it is left through its own buttons.
 */
const result = {header: false, options: {gestureEnabled: false}} as const;

/** Writing to the maker's support, among the settings. */
export const supportRoutes: RouteTable<Pick<SettingsRoutes, 'support' | 'supportSuccess' | 'supportFail'>> = {
  support: {screen: SupportScreen, header: 'Поддержка'},
  supportSuccess: {screen: SupportSuccessScreen, ...result},
  supportFail: {screen: SupportFailScreen, ...result},
};
