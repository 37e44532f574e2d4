/**
 * For the content of a list that loads more at its end. Without rows it fills the page, to say so in the middle. With rows
 * it must not: a list tells once for each height that its end was reached, and a tall page would keep it at the same.
 */
export const fillWhenEmpty = (rows?: {length: number} | null) => ({flexGrow: rows?.length ? 0 : 1});
