/*
 * Shows the version of the installed app and reports the view to analytics as 'about'.
 */
import {AppInformation} from '@/pages/app-information';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {deviceInfo} from '@/shared/platform/device';

export const AppInformationScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'about'});
  return <AppInformation version={deviceInfo.appVersion} />;
};
