import type {DeviceConnectionRoutes} from '@/shared/routes';
import {ComingSoon, RouteStack, type RouteTable} from '@/shared/ui/stack';

const routes: RouteTable<DeviceConnectionRoutes> = {
  connectDeviceList: {screen: ComingSoon, header: 'Новое устройство', headerBackground: 'additional'},
  connectSharedDevice: {screen: ComingSoon, headerBackground: 'additional'},
};

export const DeviceConnectionNavigatorConnector = () => <RouteStack routes={routes} />;
