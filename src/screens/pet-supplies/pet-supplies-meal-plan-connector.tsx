/*
 * Lists the feeder's plans and lets the user switch, delete, add or open them. The plan text is
 * parsed into objects, and the page gives the same objects back in its callbacks. Since the plans
 * are sent as one text, a switch or a deletion writes all the remaining records again through
 * `change`.
 */
import {useMemo} from 'react';
import {countTrays, joinMealPlans, parseMealPlans, switchMealPlan} from '@/entities/meal-plan';
import {manualPortions, usePetFeeder} from '@/entities/pet-supplies';
import {PetSuppliesMealPlan} from '@/pages/pet-supplies-meal-plan';
import {useMove} from '@/shared/routes';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {PetSuppliesRoutes} from './routes';

export const PetSuppliesMealPlanConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const feeder = usePetFeeder({tuyaDeviceId});
  const {manualFeed, manualFeed2} = manualPortions(feeder);
  const trays = countTrays(feeder.dpMap);
  // `onSwitch` and `onDelete` find plans by identity, so the objects must stay the same while the
  // text does. Parsed on each render, they would not match those that the page still holds.
  const plans = useMemo(() => parseMealPlans(feeder.mealPlan, trays), [feeder.mealPlan, trays]);
  // Of plans A, B and C, deleting B sends A and C, and switching B sends A, the changed B and C.
  const change = (records: string[]) => feeder.commands.mealplan(joinMealPlans(records, trays));
  const {to} = useMove<PetSuppliesRoutes>();
  return (
    <PetSuppliesMealPlan
      isLoading={feeder.isLoading}
      plans={plans}
      isSecondTrayShown={Boolean(trays === 2 && manualFeed && manualFeed2)}
      onAddMealPlanPress={() => to('petSuppliesAddMealPlan')}
      onEditMealPlanPress={plan => to('petSuppliesEditMealPlan', {plan})}
      onSwitch={switched =>
        change(plans.map(plan => (plan === switched ? switchMealPlan(plan, !plan.isOn) : plan.record)))
      }
      onDelete={deleted => change(plans.filter(plan => !deleted.includes(plan)).map(({record}) => record))}
    />
  );
};
