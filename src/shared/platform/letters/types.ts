/** How many times as large as designed the phone draws all letters; its owner sets that. */
export type UseLetterScale = () => number;
