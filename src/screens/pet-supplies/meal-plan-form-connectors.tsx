/*
 * Adds or edits a feeding plan by one shared form. Each of the two pages gives `MealPlanForm` a
 * starting wish and a `join` that places the new record in the feeder's whole text: at the end for
 * a new plan, in place of the opened one for an edit. On saving, the form writes the wish as a
 * record, passes it through `join` and sends the resulting text.
 */
import {useMemo, useState} from 'react';
import {
  countTrays,
  mealPlanText,
  type ParsedMealPlan,
  parseMealPlans,
  replaceMealPlan,
  WEEK,
  writeMealPlan,
} from '@/entities/meal-plan';
import {manualPortions, usePetFeeder} from '@/entities/pet-supplies';
import {type MealPlanWish, PetSuppliesMealPlanForm} from '@/pages/pet-supplies-meal-plan-form';
import {useMove} from '@/shared/routes';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {PetSuppliesRoutes} from './routes';
import {useOpenPlan} from './use-open-plan';

export const PetSuppliesAddMealPlanConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const feeder = usePetFeeder({tuyaDeviceId});
  const {manualFeed: first, manualFeed2: second} = manualPortions(feeder);
  // Kept in state so that the time stays that of the opening. Made anew on each render, it would
  // hand the form another starting wish every time.
  const [initial] = useState(() => ({time: new Date(), days: WEEK, first, second}));
  return (
    <MealPlanForm
      feeder={feeder}
      initial={initial}
      isOn
      join={record => mealPlanText(feeder.mealPlan) + record}
    />
  );
};

export const PetSuppliesEditMealPlanConnector = ({
  tuyaDeviceId,
  plan: opened,
}: TuyaScreenProps & PetSuppliesRoutes['petSuppliesEditMealPlan']) => {
  const feeder = usePetFeeder({tuyaDeviceId});
  const {isLoading, mealPlan, dpMap} = feeder;
  const trays = countTrays(dpMap);
  const plans = useMemo(() => parseMealPlans(mealPlan, trays), [mealPlan, trays]);
  // While the feeder loads, `undefined` is passed, which sets a list that is not known yet apart
  // from one without plans.
  const plan = useOpenPlan(opened, isLoading ? undefined : plans);
  const initial = useMemo(() => wishOf(plan), [plan]);
  return (
    <MealPlanForm
      feeder={feeder}
      initial={initial}
      isOn={plan.isOn}
      join={record => replaceMealPlan(plans, plan, record)}
    />
  );
};

/**
 * The date is a mere carrier, as saving reads just the hours and minutes from it. Missing portions
 * become 1 and 0: [3] gives 3 and 0, and [] gives 1 and 0.
 */
const wishOf = ({hours, minutes, days, portions: [first = 1, second = 0]}: ParsedMealPlan): MealPlanWish => ({
  time: new Date(2000, 0, 1, hours, minutes),
  days,
  first,
  second,
});

type Props = {
  feeder: ReturnType<typeof usePetFeeder>;
  initial: MealPlanWish;
  isOn: boolean;
  /** Puts the plan among those that the feeder has when it is saved. */
  join: (record: string) => string;
};

const MealPlanForm = ({feeder: {isLoading, dpMap, commands}, initial, isOn, join}: Props) => {
  const {back} = useMove();
  const save = ({time, days, first, second}: MealPlanWish) => {
    // The form holds two portions whatever the feeder has, so they are cut to its trays: 2 and 1
    // become [2] for a single tray.
    const record = writeMealPlan({
      days,
      hours: time.getHours(),
      minutes: time.getMinutes(),
      portions: [first, second].slice(0, countTrays(dpMap)),
      isOn,
    });
    // The page closes right after the command is given, without waiting for an answer.
    commands.mealplan(join(record));
    back();
  };
  return <PetSuppliesMealPlanForm {...{isLoading, dpMap, initial}} onSave={save} />;
};
