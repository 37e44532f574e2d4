import {useMemo} from 'react';
import {
  countTrays,
  joinMealPlans,
  mealPlanText,
  type ParsedMealPlan,
  parseMealPlans,
  switchMealPlan,
} from '@/entities/meal-plan';
import {manualPortions, usePetFeeder} from '@/entities/pet-supplies';
import {PetSuppliesMealPlan} from '@/pages/pet-supplies-meal-plan';
import {useMove} from '@/shared/routes';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {PetSuppliesRoutes} from './routes';
import {useMealPlanText} from './use-meal-plan-text';

export const PetSuppliesMealPlanConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const feeder = usePetFeeder({tuyaDeviceId});
  const {manualFeed, manualFeed2} = manualPortions(feeder);
  const trays = countTrays(feeder.dpMap);
  const {text, changeNow, changeInTurn} = useMealPlanText(
    mealPlanText(feeder.mealPlan),
    feeder.commands.mealplan,
  );
  const plans = useMemo(() => parseMealPlans(text, trays), [text, trays]);
  const {to} = useMove<PetSuppliesRoutes>();

  const without = (gone: ParsedMealPlan[]) =>
    plans.filter(plan => !gone.includes(plan)).map(({record}) => record);
  return (
    <PetSuppliesMealPlan
      isLoading={feeder.isLoading}
      plans={plans}
      isSecondTrayShown={Boolean(trays === 2 && manualFeed && manualFeed2)}
      onAddMealPlanPress={() => to('petSuppliesAddMealPlan')}
      onEditMealPlanPress={plan =>
        to('petSuppliesEditMealPlan', {
          currentParsePlan: plan,
          mealPlanWithoutCurrent: without([plan]).join(''),
        })
      }
      onSwitch={switched =>
        changeInTurn(
          plans.map(plan => (plan === switched ? switchMealPlan(plan, !plan.isOn) : plan.record)).join(''),
        )
      }
      onDelete={deleted => changeNow(joinMealPlans(without(deleted), trays))}
    />
  );
};
