/*
 * Reports the view and shows the page for a model that the list lacks, with the shop opening in
 * the web view route.
 */
import {ConnectDeviceNotListed} from '@/pages/connect-device-not-listed';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useAddingMove} from '../use-adding-move';
import {SHOP_PAGE} from './shop';

export const ConnectDeviceNotListedScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceLackFAQ'});
  const {to} = useAddingMove();
  return <ConnectDeviceNotListed goToShop={() => to('webView', SHOP_PAGE)} />;
};
