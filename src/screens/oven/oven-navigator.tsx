import {deviceStack, recipesRow} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {OvenRoutes} from './routes';

export const OvenNavigatorConnector = deviceStack<OvenRoutes>({
  ovenHome: {screen: ComingSoon, header: 'Духовой шкаф'},
  ovenProgramSelect: {screen: ComingSoon, header: 'Выбор программы'},
  ovenProgramSettings: {screen: ComingSoon, header: 'Настройка программы'},
  ovenDelayTimer: {screen: ComingSoon, header: 'Отсрочка старта'},
  ovenRecipes: recipesRow<OvenRoutes>('ovenHome'),
});
