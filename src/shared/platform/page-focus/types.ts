/** Gives a page that comes back the keyboard's focus where it was: on what has led away from it. */
export type UsePageFocus = (pageOnTop?: string) => void;

/**
 * Lets a screen reader tell a page by its heading, once it has opened or become another one. Whoever has begun something
 * there is left alone.
 */
export type UseOpenedPage = (page?: string) => void;
