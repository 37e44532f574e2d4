import {useState} from 'react';
import {countTrays, mealPlanText, WEEK, writeMealPlan} from '@/entities/meal-plan';
import {manualPortions, usePetFeeder} from '@/entities/pet-supplies';
import {type MealPlanWish, PetSuppliesMealPlanForm} from '@/pages/pet-supplies-meal-plan-form';
import {useMove} from '@/shared/routes';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {PetSuppliesRoutes} from './routes';

export const PetSuppliesAddMealPlanConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const feeder = usePetFeeder({tuyaDeviceId});
  const {manualFeed, manualFeed2} = manualPortions(feeder);
  const [time] = useState(() => new Date());
  return (
    <MealPlanForm
      feeder={feeder}
      initial={{time, days: WEEK, portions: [manualFeed, manualFeed2]}}
      isOn
      others={mealPlanText(feeder.mealPlan)}
    />
  );
};

export const PetSuppliesEditMealPlanConnector = ({
  tuyaDeviceId,
  currentParsePlan: {hours, minutes, days, portions, isOn},
  mealPlanWithoutCurrent,
}: TuyaScreenProps & PetSuppliesRoutes['petSuppliesEditMealPlan']) => {
  const [first = 1, second = 0] = portions;
  return (
    <MealPlanForm
      feeder={usePetFeeder({tuyaDeviceId})}
      initial={{time: new Date(2000, 0, 1, hours, minutes), days, portions: [first, second]}}
      isOn={isOn}
      others={mealPlanWithoutCurrent}
    />
  );
};

type Props = {
  feeder: ReturnType<typeof usePetFeeder>;
  initial: MealPlanWish;
  isOn: boolean;
  /** What the feeder keeps besides this plan, which becomes the last. */
  others: string;
};

const MealPlanForm = ({feeder: {isLoading, dpMap, commands}, initial, isOn, others}: Props) => {
  const {back} = useMove();
  const save = ({time, days, portions}: MealPlanWish) => {
    const record = writeMealPlan({
      days,
      hours: time.getHours(),
      minutes: time.getMinutes(),
      portions: portions.slice(0, countTrays(dpMap)),
      isOn,
    });
    commands.mealplan(others + record);
    back();
  };
  return <PetSuppliesMealPlanForm {...{isLoading, dpMap, initial}} onSave={save} />;
};
