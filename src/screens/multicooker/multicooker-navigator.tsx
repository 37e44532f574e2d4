/*
 * Declares the stack of multicooker screens with their headers and hands it to deviceStack. Home,
 * program choice, settings and delay are each wrapped in deviceScreen, and the recipes entry comes
 * whole from recipesRow. Both radio routes show ComingSoon, which is registered without that
 * wrapper.
 */
import {deviceStack, recipesRow} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import {deviceScreen} from '@/widgets/device-screen';
import {MultiCookerConnector} from './multicooker-connector';
import {MultiCookerDelayTimerConnector} from './multicooker-delay-timer-connector';
import {MultiCookerProgramSelectConnector} from './multicooker-program-select-connector';
import {MultiCookerProgramSettingsConnector} from './multicooker-program-settings-connector';
import type {MultiCookerRoutes} from './routes';

/**
 * The text given to recipesRow has to equal the key of the home route, so the two are renamed
 * together.
 */
export const MultiCookerNavigatorConnector = deviceStack<MultiCookerRoutes>({
  multiCookerHome: {screen: deviceScreen(MultiCookerConnector), header: 'Мультиварка'},
  multiCookerProgramSelect: {
    screen: deviceScreen(MultiCookerProgramSelectConnector),
    header: 'Выбор программы',
  },
  multiCookerProgramSettings: {
    screen: deviceScreen(MultiCookerProgramSettingsConnector),
    header: 'Настройка программы',
  },
  multiCookerDelayTimer: {screen: deviceScreen(MultiCookerDelayTimerConnector), header: 'Отсрочка старта'},
  multiCookerRecipes: recipesRow<MultiCookerRoutes>('multiCookerHome'),
  multiCookerRadio: {screen: ComingSoon, header: 'Радио'},
  multiCookerRadioStationName: {screen: ComingSoon, header: 'Название станции'},
});
