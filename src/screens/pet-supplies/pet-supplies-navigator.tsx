/*
 * Declares the stack for pet appliances, with each connector wrapped in `tuyaScreen` and given a
 * header title. Feeders and fountains share the home route, which decides between them when it
 * renders, so its title here is the general one. The plan and history routes are reached from the
 * feeder's page.
 */
import {deviceStack} from '@/screens/gated-stack';
import {tuyaScreen} from '@/widgets/device-screen';
import {PetSuppliesAddMealPlanConnector, PetSuppliesEditMealPlanConnector} from './meal-plan-form-connectors';
import {PetSuppliesHistoryConnector} from './pet-supplies-history-connector';
import {PetSuppliesHomeConnector} from './pet-supplies-home-connector';
import {PetSuppliesMealPlanConnector} from './pet-supplies-meal-plan-connector';
import type {PetSuppliesRoutes} from './routes';

/**
 * The keys are the names by which the connectors move, and must match those of
 * `PetSuppliesRoutes`.
 */
export const PetSuppliesNavigatorConnector = deviceStack<PetSuppliesRoutes>({
  petSuppliesHome: {screen: tuyaScreen(PetSuppliesHomeConnector), header: 'Товары для животных'},
  petSuppliesMealPlan: {screen: tuyaScreen(PetSuppliesMealPlanConnector), header: 'План кормления'},
  petSuppliesAddMealPlan: {
    screen: tuyaScreen(PetSuppliesAddMealPlanConnector),
    header: 'Добавить план кормления',
  },
  petSuppliesEditMealPlan: {
    screen: tuyaScreen(PetSuppliesEditMealPlanConnector),
    header: 'Изменить план кормления',
  },
  petSuppliesHistory: {screen: tuyaScreen(PetSuppliesHistoryConnector), header: 'Записи кормления'},
});
