/** An identifier made of the time. It comes again every 256 ms: a name for a record, not a key. */
export const makeRandomUUID = (date: Date) =>
  [0, 1, 2, 3].map(group => [0, 1, 2, 3].map(i => hex(date.getTime() + group + i)).join('')).join('-');

const hex = (value: number) => (value % 256).toString(16).padStart(2, '0');
