/**
 * An area names the routes of its stack in one type, with what each takes (`undefined`: nothing). Its table of screens
 * and every move to one of them are checked against it.
 */
export type StackRoutes = Record<string, object | undefined>;

/** What a route's screen is given as props. */
export type ScreenProps<Params> = [Params] extends [undefined]
  ? object
  : undefined extends Params
    ? Partial<NonNullable<Params>>
    : Params;

/** What a route takes that holds a stack of its own, to open it at one of that stack's screens. */
export type Inside<Stack extends StackRoutes> = {
  [Name in keyof Stack]: {
    screen: Name;
    /** With the stack's first screen below it, also when this opens the stack. */
    initial?: false;
  } & (undefined extends Stack[Name] ? {params?: Stack[Name]} : {params: Stack[Name]});
}[keyof Stack];
