/*
 * Declares the multi-baker's stack: the control page, the choice and settings of a program, the
 * delay timer and the recipes. The first four go through deviceScreen, and only the home is
 * wrapped in controlPage as well. The recipes row is made from the name of the home route, so
 * renaming that route means changing it there too.
 */
import {controlPage, deviceStack, recipesRow} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {MultiBakerConnector} from './multi-baker-connector';
import {MultiBakerDelayTimerConnector} from './multi-baker-delay-timer-connector';
import {MultiBakerProgramSelectConnector} from './multi-baker-program-select-connector';
import {MultiBakerProgramSettingsConnector} from './multi-baker-program-settings-connector';
import type {MultiBakerRoutes} from './routes';

export const MultiBakerNavigatorConnector = deviceStack<MultiBakerRoutes>({
  multiBakerHome: {screen: deviceScreen(controlPage(MultiBakerConnector)), header: 'Мультипекарь'},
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
