import {deviceStack, recipesRow} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {MultiBakerRoutes} from './routes';

export const MultiBakerNavigatorConnector = deviceStack<MultiBakerRoutes>({
  multiBakerHome: {screen: ComingSoon, header: 'Мультипекарь'},
  multiBakerProgramSelect: {screen: ComingSoon, header: 'Выбор программы'},
  multiBakerProgramSettings: {screen: ComingSoon, header: 'Настройка программы'},
  multiBakerDelayTimer: {screen: ComingSoon, header: 'Отсрочка старта'},
  multiBakerRecipes: recipesRow<MultiBakerRoutes>('multiBakerHome'),
});
