/*
 * Shows the main page with one multicooker in one room. The page sits in a stack with a single
 * route, whose own header is off because the page brings one.
 */
import type {LocalDevice} from '@/entities/device';
import {RouteStack} from '@/shared/ui/stack';
import {Main, type MainProps} from './main';

/**
 * Its roomId equals the id of the only room below, which is how the card finds the caption
 * "Комната 1".
 */
const multicooker: LocalDevice = {
  id: '1',
  pairToken: async () => [],
  name: 'Мультиварка',
  model: 'HVN-P510V',
  type: 'MULTICOOKER',
  macAddress: '',
  hardwareId: '',
  version: 'unknown',
  roomId: '1',
  isOwner: true,
  isManagedByGateway: false,
};

/**
 * totalDevices has to be above 0 for the list to appear; with 0 the story shows the invitation to
 * add a device.
 */
export default {
  title: 'ui/pages/Main',
  component: Main,
  args: {
    devices: [multicooker],
    totalDevices: 1,
    rooms: [{id: '1', name: 'Комната 1'}],
    activeRoomId: '1',
    hasTabs: false,
    isLoading: false,
    isRefreshing: false,
  },
  argTypes: {
    onDevicePress: {action: 'onDevicePress'},
    onRoomPress: {action: 'onRoomPress'},
    onRefresh: {action: 'onRefresh'},
    onNotificationsPress: {action: 'onNotificationsPress'},
    onNotificationBannerPress: {action: 'onNotificationBannerPress'},
    onDeviceConnectionPress: {action: 'onDeviceConnectionPress'},
    onSettingsPress: {action: 'onSettingsPress'},
  },
};

/** The header asks whether its screen is in focus. */
export const MainStory = (args: MainProps) => (
  <RouteStack routes={{main: {screen: () => <Main {...args} />, header: false}}} />
);
