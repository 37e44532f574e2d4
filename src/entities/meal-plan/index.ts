/**
 * The meal plans of a pet feeder, which it keeps in one text: the plans one after the other, each some bytes in hex.
 *
 *     const trays = countTrays(dpMap);
 *     const plans = parseMealPlans(mealPlan, trays);
 *     nextFeeding(plans, new Date()); // "Завтра в 08:30"
 *     const kept = plans.filter(plan => plan !== deleted).map(({record}) => record);
 *     commands.mealplan(joinMealPlans(kept, trays));
 *
 * The feeder is never sent an empty text: without plans it gets a blank one, which is not listed.
 */
export {followMealPlan} from './follow-meal-plan';
export {
  countTrays,
  joinMealPlans,
  mealPlanText,
  type ParsedMealPlan,
  parseMealPlans,
  replaceMealPlan,
  switchMealPlan,
  type Trays,
  WEEK,
  writeMealPlan,
} from './meal-plan';
export {nextFeeding} from './next-feeding';
