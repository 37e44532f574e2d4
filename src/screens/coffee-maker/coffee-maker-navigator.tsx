import {DeviceStack} from '@/screens/gated-stack';
import type {RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';
import {deviceScreen} from '@/widgets/device-screen';
import {CoffeeMakerConnector} from './coffee-maker-connector';
import {CoffeeMakerDelayTimerConnector} from './coffee-maker-delay-timer-connector';

const routes: RouteTable = {
  coffeeMakerHome: {screen: deviceScreen(CoffeeMakerConnector), header: 'Кофеварка'},
  coffeeMakerDelayTimer: {screen: deviceScreen(CoffeeMakerDelayTimerConnector), header: 'Отсрочка старта'},
  coffeeMakerRecipes: {screen: StubTemplate},
};

export const CoffeeMakerNavigatorConnector = ({deviceId}: {deviceId: string}) => (
  <DeviceStack routes={routes} deviceType="coffeeMaker" params={{deviceId}} />
);
