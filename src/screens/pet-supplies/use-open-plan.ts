import {useRef} from 'react';
import {followMealPlan, type ParsedMealPlan} from '@/entities/meal-plan';

/** The plan that a form has open, as the feeder has it now. `plans` is undefined during an outage. */
export const useOpenPlan = (opened: ParsedMealPlan, plans: ParsedMealPlan[] | undefined) => {
  const open = useRef({plan: opened, plans});
  const {plan, plans: before} = open.current;
  if (plans && plans !== before) open.current = {plan: followMealPlan(plan, before ?? plans, plans), plans};
  return open.current.plan;
};
