import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import {deviceScreen} from '@/widgets/device-screen';
import {KettleConnector} from './kettle-connector';
import {KettleLighting} from './lighting/kettle-lighting';
import type {KettleRoutes} from './routes';

export const KettleNavigatorConnector = deviceStack<KettleRoutes>({
  kettleHome: {screen: deviceScreen(KettleConnector), header: 'Чайник'},
  kettleLighting: {screen: deviceScreen(KettleLighting), header: 'Подсветка'},
  kettleRecipes: {screen: ComingSoon},
});
