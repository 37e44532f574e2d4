/*
 * Storybook entry for the page of all models, fed with a made-up catalogue of seven sections. The
 * stories' handlers are logged as actions, and the flags are set so that the list itself is drawn,
 * not the placeholder or the failure.
 */
import type {DeviceCategoryEnum} from '@/shared/api';
import {ConnectDeviceList, type ConnectDeviceListProps} from './connect-device-list';

/**
 * Makes one section with an item for each model given. The three multicooker models become three
 * items under one title, the first with `deviceName` "Мультиварка HVN-P510V".
 */
const section = (type: DeviceCategoryEnum, title: string, kind: string, ...models: string[]) => ({
  type,
  title,
  pictureUrl: 'IconCorvaneC',
  data: models.map(model => ({
    title: kind,
    deviceName: `${kind} ${model}`,
    deviceType: type,
    deviceModels: [model],
    minVersion: '1.6.3',
    isSupported: true,
  })),
});

export default {
  title: 'ui/pages/ConnectDeviceList',
  component: ConnectDeviceList,
  args: {
    devices: [
      section('KETTLE', 'Чайники', 'Чайник', 'VT-A310V'),
      section('MULTICOOKER', 'Мультиварки', 'Мультиварка', 'HVN-P510V', 'HVN-P520V', 'HVN-P530V'),
      section('SCALES', 'Весы', 'Весы', 'QD-W910V'),
      section('IRON', 'Утюги', 'Утюг', 'QD-I100V'),
      section('MULTIKITCHEN', 'Мультикухни', 'Мультикухня', 'HVJ-U610V'),
      section('COFFEE', 'Кофеварки', 'Кофеварка', 'LZP-C710V'),
      section('OVEN', 'Духовые шкафы', 'Духовой шкаф', 'QAX-HTP641'),
    ],
    isLoading: false,
    isError: false,
    isRefreshing: false,
    searchText: '',
  },
  argTypes: {
    onPress: {action: 'onPress'},
    onNoDevicePress: {action: 'onNoDevicePress'},
    onStorePress: {action: 'onStorePress'},
  },
};

export const ConnectDeviceListStory = (args: ConnectDeviceListProps) => <ConnectDeviceList {...args} />;
