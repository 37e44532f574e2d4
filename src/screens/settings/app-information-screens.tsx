/*
 * Holds two small settings screens: one shows the app version taken from the device and reports
 * its view, the other is a titled stub.
 */
import {AppInformation} from '@/pages/app-information';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {device} from '@/shared/platform/device';
import {StubTemplate} from '@/shared/ui/templates';

export const AppInformationScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'about'});
  return <AppInformation version={device.appVersion} />;
};

/** Russian is the only language. */
export const LanguageSettingsScreen = () => <StubTemplate title="Язык" />;
