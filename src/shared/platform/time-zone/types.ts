export type TimeZone = {
  /** Has the app begin anew when it comes to the front in another time zone, unless it is at work then. */
  follow(isAtWork: () => boolean): void;
};
