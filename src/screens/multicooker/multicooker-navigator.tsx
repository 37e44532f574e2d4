import {deviceStack, recipesRow} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {MultiCookerRoutes} from './routes';

export const MultiCookerNavigatorConnector = deviceStack<MultiCookerRoutes>({
  multiCookerHome: {screen: ComingSoon, header: 'Мультиварка'},
  multiCookerProgramSelect: {screen: ComingSoon, header: 'Выбор программы'},
  multiCookerProgramSettings: {screen: ComingSoon, header: 'Настройка программы'},
  multiCookerDelayTimer: {screen: ComingSoon, header: 'Отсрочка старта'},
  multiCookerRecipes: recipesRow<MultiCookerRoutes>('multiCookerHome'),
  multiCookerRadio: {screen: ComingSoon, header: 'Радио'},
  multiCookerRadioStationName: {screen: ComingSoon, header: 'Название станции'},
});
