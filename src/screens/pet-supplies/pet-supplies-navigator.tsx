import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {PetSuppliesRoutes} from './routes';

export const PetSuppliesNavigatorConnector = deviceStack<PetSuppliesRoutes>({
  petSuppliesHome: {screen: ComingSoon, header: 'Товары для животных'},
  petSuppliesMealPlan: {screen: ComingSoon, header: 'План кормления'},
  petSuppliesAddMealPlan: {screen: ComingSoon, header: 'Добавить план кормления'},
  petSuppliesEditMealPlan: {screen: ComingSoon, header: 'Изменить план кормления'},
  petSuppliesHistory: {screen: ComingSoon, header: 'Записи кормления'},
});
