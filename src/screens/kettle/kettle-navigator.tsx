/*
 * Declares the kettle's stack, in which the control page and the lighting go through deviceScreen
 * and the recipes row is made by recipesRow from the name of the home route.
 */
import {controlPage, deviceStack, recipesRow} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {KettleConnector} from './kettle-connector';
import {KettleLighting} from './lighting/kettle-lighting';
import type {KettleRoutes} from './routes';

export const KettleNavigatorConnector = deviceStack<KettleRoutes>({
  kettleHome: {screen: deviceScreen(controlPage(KettleConnector)), header: 'Чайник'},
  kettleLighting: {screen: deviceScreen(KettleLighting), header: 'Подсветка'},
  kettleRecipes: recipesRow<KettleRoutes>('kettleHome'),
});
