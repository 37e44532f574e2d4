/** The page status that a state gives, and `otherwise` for a state that the family doesn't know. */
export const statusOfState = <Status extends string, Otherwise extends string = 'NOT_AVAILABLE'>(
  statuses: Record<string, Status>,
  state?: string,
  otherwise = 'NOT_AVAILABLE' as Otherwise,
): Status | Otherwise =>
  (state !== undefined && Object.hasOwn(statuses, state) && statuses[state]) || otherwise;
