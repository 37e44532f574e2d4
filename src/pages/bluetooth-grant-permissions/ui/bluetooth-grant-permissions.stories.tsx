import {noop} from '@/shared/lib/handlers';
import {BluetoothGrantPermission} from './bluetooth-grant-permissions';

export default {title: 'ui/pages/BluetoothGrantPermission', component: BluetoothGrantPermission};

export const BluetoothGrantPermissionStory = () => (
  <BluetoothGrantPermission onPermissionRequest={noop} onReject={noop} />
);
