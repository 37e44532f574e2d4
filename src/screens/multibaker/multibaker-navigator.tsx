/*
 * Declares the stack of multi-baker screens with their headers and hands it to deviceStack. Home,
 * program choice, settings and delay are each wrapped in deviceScreen, while the recipes entry
 * comes whole from recipesRow. That call names the home route as text, so the name must stay equal
 * to the key multiBakerHome.
 */
import {deviceStack, recipesRow} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {MultiBakerConnector} from './multibaker-connector';
import {MultiBakerDelayTimerConnector} from './multibaker-delay-timer-connector';
import {MultiBakerProgramSelectConnector} from './multibaker-program-select-connector';
import {MultiBakerProgramSettingsConnector} from './multibaker-program-settings-connector';
import type {MultiBakerRoutes} from './routes';

export const MultiBakerNavigatorConnector = deviceStack<MultiBakerRoutes>({
  multiBakerHome: {screen: deviceScreen(MultiBakerConnector), header: 'Мультипекарь'},
  multiBakerProgramSelect: {
    screen: deviceScreen(MultiBakerProgramSelectConnector),
    header: 'Выбор программы',
  },
  multiBakerProgramSettings: {
    screen: deviceScreen(MultiBakerProgramSettingsConnector),
    header: 'Настройка программы',
  },
  multiBakerDelayTimer: {screen: deviceScreen(MultiBakerDelayTimerConnector), header: 'Отсрочка старта'},
  multiBakerRecipes: recipesRow<MultiBakerRoutes>('multiBakerHome'),
});
