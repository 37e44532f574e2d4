export type TimeZone = {
  /** Has the app begin anew when it comes to the front in another time zone, unless it has unfinished work then. */
  follow(hasUnfinishedWork: () => boolean): void;
};
