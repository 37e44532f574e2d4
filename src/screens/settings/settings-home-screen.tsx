/*
 * Shows the buttons of the settings and leads on from them. Feature toggles go into building the
 * list, a press comes back as the id of its button, and the pages table turns that id into a
 * route. The policy is the exception: it opens a web view that needs parameters, so the table's
 * type leaves it out while demanding a route for the other ids.
 */
import {useFeatureToggle} from '@/entities/remote-config';
import {useSignOut} from '@/features/end-session';
import {getSettingsButtons, Settings, type SettingsButton} from '@/pages/settings';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {alert} from '@/shared/platform/alert';
import {privacyPolicy, type SettingsRoutes, useMove} from '@/shared/routes';

export const SettingsHomeScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'settings'});
  const move = useMove<SettingsRoutes>();
  const signOut = useSignOut();
  // Taken by position: the three names must stay in the order of the keys.
  const [deviceManagement, shareDevices, voice] = useFeatureToggle([
    'is_device_management_gateway_available',
    'is_share_devices_available_v2',
    'is_voice_available',
  ]);
  return (
    <Settings
      buttonList={getSettingsButtons({deviceManagement, shareDevices, voice})}
      onButtonPress={id =>
        id === 'policy' ? move.to('webView', privacyPolicy('settings')) : move.to(pages[id])
      }
      onLogout={() => confirmSignOut(signOut)}
    />
  );
};

/** Where each button leads within the settings. */
const pages = {
  profile: 'accountUpdate',
  appSettings: 'appSettings',
  shareDevices: 'shareDeviceList',
  deviceManagement: 'deviceManagement',
  roomSettings: 'roomSettings',
  voice: 'voiceAssistant',
  support: 'support',
  appInformation: 'appInformation',
} as const satisfies Record<Exclude<SettingsButton['id'], 'policy'>, keyof SettingsRoutes>;

/**
 * Signing out hangs on the second button alone; the cancel button has no handler.
 */
const confirmSignOut = (signOut: () => void) =>
  alert('Вы уверены что хотите выйти?', 'Для входа нужно будет авторизоваться по номеру телефона и паролю', [
    {text: 'Отмена', style: 'cancel'},
    {text: 'Выйти', style: 'destructive', onPress: signOut},
  ]);
