/*
 * Declares the coffee maker's stack. The home page needs controlPage inside deviceScreen because
 * its connector takes a link as well as the device; the delay timer obtains its own link from the
 * device.
 */
import {controlPage, deviceStack, recipesRow} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {CoffeeMakerConnector} from './coffee-maker-connector';
import {CoffeeMakerDelayTimerConnector} from './coffee-maker-delay-timer-connector';
import type {CoffeeMakerRoutes} from './routes';

export const CoffeeMakerNavigatorConnector = deviceStack<CoffeeMakerRoutes>({
  coffeeMakerHome: {screen: deviceScreen(controlPage(CoffeeMakerConnector)), header: 'Кофеварка'},
  coffeeMakerDelayTimer: {screen: deviceScreen(CoffeeMakerDelayTimerConnector), header: 'Отсрочка старта'},
  coffeeMakerRecipes: recipesRow<CoffeeMakerRoutes>('coffeeMakerHome'),
});
