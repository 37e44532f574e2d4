/*
 * Draws the app settings and the page that changes the appearance. Both read the appearance from
 * the same hook and keep no copy of it: the first shows its label, the second marks the current
 * choice and hands a new one to onAppearanceUpdate. Feature toggles reach the settings page as
 * flags, and its presses lead to other routes of the settings.
 */
import {appearanceLabelMap, onAppearanceUpdate, useAppearance} from '@/entities/appearance';
import {useFeatureToggle} from '@/entities/remote-config';
import {AppSettings} from '@/pages/app-settings';
import {AppearanceUpdate} from '@/pages/appearance-update';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {StubTemplate} from '@/shared/ui/templates';

export const AppSettingsScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'appSettings'});
  const move = useMove<SettingsRoutes>();
  const {userAppearance} = useAppearance();
  // The flags are taken by position, so the names must keep the order of the keys. With two keys
  // swapped, the notifications toggle could end up ruling the password change.
  const [isLocalizationAvailable, isNotificationsAvailable, isPasswordChangeAvailable] = useFeatureToggle([
    'is_localization_available',
    'is_notifications_available_v2',
    'is_password_change_available',
  ]);
  return (
    <AppSettings
      appearanceLabel={appearanceLabelMap[userAppearance]}
      isLocalizationAvailable={isLocalizationAvailable}
      isNotificationsAvailable={isNotificationsAvailable}
      isPasswordChangeAvailable={isPasswordChangeAvailable}
      onNotificationPress={() => move.to('notificationsSettings')}
      onChangePasswordPress={() => move.to('accountPasswordUpdate')}
      onAppLanguagePress={() => move.to('languageSettings')}
      onAppearanceUpdatePress={() => move.to('appearanceUpdate')}
    />
  );
};

export const AppearanceUpdateScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'appSettingsAppearance'});
  const {userAppearance} = useAppearance();
  return <AppearanceUpdate currentAppearance={userAppearance} onAppearanceUpdate={onAppearanceUpdate} />;
};

/** Russian is the only language. */
export const LanguageSettingsScreen = () => <StubTemplate title="Язык" />;
