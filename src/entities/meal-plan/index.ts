/**
 * The meal plans of a pet feeder, which it keeps in one text: the plans one after the other, each some bytes in hex.
 *
 *     const trays = countTrays(dpMap);
 *     const plans = parseMealPlans(mealPlan, trays);
 *     nextFeeding(plans, new Date()); // "Завтра в 08:30"
 *     commands.mealplan(joinMealPlans(plans.filter(plan => plan !== deleted), trays));
 *
 * A text that holds no plans is never empty, and plans that nobody filled in are not listed.
 */
export {
  countTrays,
  joinMealPlans,
  mealPlanText,
  type ParsedMealPlan,
  parseMealPlans,
  switchMealPlan,
  type Trays,
  WEEK,
  writeMealPlan,
} from './meal-plan';
export {nextFeeding} from './next-feeding';
