/** What a route's screen is given as props. */
export type ScreenProps<Params> = [Params] extends [undefined]
  ? object
  : undefined extends Params
    ? Partial<NonNullable<Params>>
    : Params;

/** Opens a route that holds a stack of its own at one of that stack's screens. */
export type Inside<Stack> = {
  [Name in keyof Stack]: {
    screen: Name;
    /** With the stack's first screen below it, even when this opens the stack. */
    initial?: false;
  } & (undefined extends Stack[Name] ? {params?: Stack[Name]} : {params: Stack[Name]});
}[keyof Stack];
