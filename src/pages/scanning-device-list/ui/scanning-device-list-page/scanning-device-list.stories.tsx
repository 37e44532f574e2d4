/*
 * Fills the page in Storybook with fourteen found devices that differ only in macAddress, '0' to
 * '13', which is enough because the list takes its keys from it.
 */
import {ScanningDeviceList, type ScanningDeviceListProps} from './scanning-device-list';

export default {
  title: 'ui/pages/ScanningDeviceList',
  component: ScanningDeviceList,
  args: {
    devices: Array.from({length: 14}, (_, index) => ({
      macAddress: String(index),
      name: 'Умное устройство',
      model: 'Чайник VT-A310V',
      deviceModel: 'VT-A310V',
      tuyaDualModeActivatorDeviceId: '',
    })),
  },
  argTypes: {onPress: {action: 'onPress'}},
};

export const ScanningDeviceListStory = (args: ScanningDeviceListProps) => <ScanningDeviceList {...args} />;
