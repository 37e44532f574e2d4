import type {ParsedMealPlan} from './meal-plan';

/**
 * What has become of a plan when the feeder's plans have changed. A feeder keeps no names for them: one that has changed
 * stands among those that have come where it stood among those that have gone. One that was deleted stays as it was.
 */
export const followMealPlan = (plan: ParsedMealPlan, before: ParsedMealPlan[], now: ParsedMealPlan[]) => {
  const place = missingIn(now, before).findIndex(({id}) => id === plan.id);
  return now.find(({id}) => id === plan.id) ?? missingIn(before, now)[place] ?? plan;
};

const missingIn = (plans: ParsedMealPlan[], others: ParsedMealPlan[]) =>
  others.filter(other => plans.every(({id}) => id !== other.id));
