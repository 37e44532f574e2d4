/** Refuses only the empty text: blanks may be meant. */
export const filled = (message: string) => (value: string) => value !== '' || message;
