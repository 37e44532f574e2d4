/** Sets the coffee maker's clock. */
export const setClock = (now: Date) => ({
  send: 'SetCurrentTime',
  values: createSetCurrentTimePayload(now),
});

/** What the coffee maker's clock is set to. */
export const createSetCurrentTimePayload = (now: Date) => ({
  currentTimeYear: now.getFullYear() % 100,
  /** From 0. */
  currentTimeMonth: now.getMonth(),
  /** Of the week, from Sunday's 0. */
  currentTimeDay: now.getDay(),
  currentTimeHours: now.getHours(),
  currentTimeMinutes: now.getMinutes(),
  currentTimeSeconds: now.getSeconds(),
});
