/*
 * Reports the screen view and shows the page for a search that found nothing; the caller handles a
 * retry, and support opens through settings.
 */
import {ScanningNotFound} from '@/pages/scanning-not-found';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';

export const ScanningNotFoundConnector = ({onConnectionRetry}: {onConnectionRetry: () => void}) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'devicesNotFound'});
  const {to} = useMove();
  return (
    <ScanningNotFound
      onConnectionRetry={onConnectionRetry}
      onSupportClick={() => to('settings', {screen: 'support'})}
    />
  );
};
