const MINUTE_MS = 60_000;

/**
 * The phone's dialogs know how a time zone was in each year. The app's engine gives all years the offset of today: what is
 * eight o'clock to one is seven to the other. So both speak of days and hours in one offset, minutes ahead of UTC.
 */
export const dialogTime = (offset: number) => ({
  timeZoneName: `GMT${offset < 0 ? '-' : '+'}${clock(Math.abs(offset))}`,
  /** The moment at which the dialog shows what the date says here. */
  toDialog: (date: Date) =>
    new Date(
      Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes()) -
        offset * MINUTE_MS,
    ),
  /** The date that says here what the dialog shows at that moment. */
  fromDialog: (moment: Date) => {
    const shown = new Date(moment.getTime() + offset * MINUTE_MS);
    return new Date(
      shown.getUTCFullYear(),
      shown.getUTCMonth(),
      shown.getUTCDate(),
      shown.getUTCHours(),
      shown.getUTCMinutes(),
    );
  },
});

const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':');
