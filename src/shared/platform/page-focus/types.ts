/** Gives a page that comes back the keyboard's focus where it was: on what has led away from it. */
export type UsePageFocus = (pageOnTop?: string) => void;
