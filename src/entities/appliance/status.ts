/** The page status that a state gives; a state that the family does not know makes the appliance unavailable. */
export const statusOfState = <Status extends string>(
  statuses: Record<string, Status>,
  state?: string,
): Status | 'NOT_AVAILABLE' =>
  (state !== undefined && Object.hasOwn(statuses, state) && statuses[state]) || 'NOT_AVAILABLE';
