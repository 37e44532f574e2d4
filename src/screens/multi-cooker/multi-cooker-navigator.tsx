/*
 * Declares the stack of multicooker screens with their headers. Home, program choice, settings and
 * delay go through cookerScreen, which shows DeviceGone once the catalogue is there and lacks the
 * model; the two radio screens use deviceScreen alone and skip that check. Home is wrapped twice,
 * with controlPage inside, so the catalogue is consulted before the control page is rendered.
 */
import {controlPage, deviceStack, recipesRow} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {cookerScreen} from './cooker-screen';
import {MultiCookerConnector} from './multi-cooker-connector';
import {MultiCookerDelayTimerConnector} from './multi-cooker-delay-timer-connector';
import {MultiCookerProgramSelectConnector} from './multi-cooker-program-select-connector';
import {MultiCookerProgramSettingsConnector} from './multi-cooker-program-settings-connector';
import {MultiCookerRadioConnector} from './radio/radio-connector';
import {MultiCookerRadioStationNameConnector} from './radio/station-name-connector';
import type {MultiCookerRoutes} from './routes';

/**
 * recipesRow is given the key of the home route as text, so renaming multiCookerHome means
 * changing both places.
 */
export const MultiCookerNavigatorConnector = deviceStack<MultiCookerRoutes>({
  multiCookerHome: {screen: cookerScreen(controlPage(MultiCookerConnector)), header: 'Мультиварка'},
  multiCookerProgramSelect: {
    screen: cookerScreen(MultiCookerProgramSelectConnector),
    header: 'Выбор программы',
  },
  multiCookerProgramSettings: {
    screen: cookerScreen(MultiCookerProgramSettingsConnector),
    header: 'Настройка программы',
  },
  multiCookerDelayTimer: {screen: cookerScreen(MultiCookerDelayTimerConnector), header: 'Отсрочка старта'},
  multiCookerRecipes: recipesRow<MultiCookerRoutes>('multiCookerHome'),
  multiCookerRadio: {screen: deviceScreen(MultiCookerRadioConnector), header: 'Радио'},
  multiCookerRadioStationName: {
    screen: deviceScreen(MultiCookerRadioStationNameConnector),
    header: 'Название станции',
  },
});
