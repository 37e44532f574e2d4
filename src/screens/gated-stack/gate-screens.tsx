import {requestBlePermissions, setBlePermissionsNeedFlag} from '@/entities/bluetooth-access';
import {BluetoothGrantPermission} from '@/pages/bluetooth-grant-permissions';
import {BluetoothToggleOn} from '@/pages/bluetooth-toggle-on';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {noop} from '@/shared/lib/handlers';
import {alert} from '@/shared/platform/alert';
import {links} from '@/shared/platform/links';
import {useMove} from '@/shared/routes';

export const BluetoothGrantPermissionScreen = () => (
  <GrantPermission onRequest={async () => setBlePermissionsNeedFlag(!(await requestBlePermissions()))} />
);

/** An iPhone asks by itself, and only once: from then on the answer is changed in its settings. */
export const BluetoothRefusedScreen = () => <GrantPermission onRequest={links.openAppSettings} />;

const GrantPermission = ({onRequest}: {onRequest: () => void}) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'accessBluetooth'});
  const {back} = useMove();
  return (
    <BluetoothGrantPermission
      onPermissionRequest={onRequest}
      onReject={() =>
        alert(
          'Разрешение не предоставлено',
          'Для управления устройством потребуется разрешение на использование Bluetooth',
          [{text: 'Выйти', style: 'destructive', onPress: back}, {text: 'Продолжить'}],
        )
      }
    />
  );
};

/** Needs no button to go on: the gate opens by itself when Bluetooth is switched on. */
export const BluetoothToggleOnScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'switchBluetooth'});
  return <BluetoothToggleOn onBluetoothToggle={noop} onReject={useMove().back} />;
};
