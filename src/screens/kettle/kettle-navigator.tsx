import {DeviceStack} from '@/screens/gated-stack';
import type {RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';
import {deviceScreen} from '@/widgets/device-screen';
import {KettleConnector} from './kettle-connector';
import {KettleLighting} from './lighting/kettle-lighting';

const routes: RouteTable = {
  kettleHome: {screen: deviceScreen(KettleConnector), header: 'Чайник'},
  kettleLighting: {screen: deviceScreen(KettleLighting), header: 'Подсветка'},
  kettleRecipes: {screen: StubTemplate},
};

export const KettleNavigatorConnector = ({deviceId}: {deviceId: string}) => (
  <DeviceStack routes={routes} deviceType="kettle" params={{deviceId}} />
);
