/*
 * Offers four ways to control a device, one menu row for each, and passes every press to its own
 * handler. Where a press leads is up to the caller, as the page knows nothing of navigation.
 */
import {Menu} from '@/widgets/menu';

export type DeviceManagementProps = {
  onDeviceManagementGatewayPress: () => void;
  onDeviceManagementAlicePress: () => void;
  onDeviceManagementMarusiaPress: () => void;
  onDeviceManagementSberSalutPress: () => void;
};

export const DeviceManagement = (props: DeviceManagementProps) => (
  <Menu
    rows={[
      {title: 'Через Gateway', icon: 'IconGateway', onPress: props.onDeviceManagementGatewayPress},
      {title: 'Через Алису', icon: 'IconAlice', onPress: props.onDeviceManagementAlicePress},
      {title: 'Через Марусю', icon: 'IconMarusia', onPress: props.onDeviceManagementMarusiaPress},
      {title: 'Через Сбер Салют', icon: 'IconSberSalut', onPress: props.onDeviceManagementSberSalutPress},
    ]}
  />
);
