import {useLetterScale} from '@/shared/platform/letters';
import {type TypographyVariant, useTheme} from '../../theme';

/** The width of a letter in the app's font, on average, as a part of its size. */
const LETTER = 0.7;
const CAPITAL = 0.85;

/**
 * Tells about how much room the longest word of a text wants. In a row that wraps, what has it as its least width goes to
 * the next line when the letters are large, and no word is broken or leaves its box.
 */
export const useWordRoom = () => {
  const {typography} = useTheme();
  const scale = useLetterScale();
  return (text: string, variant: TypographyVariant) => {
    const widths = text.split(/\s/).map(word => word.length * (/^\p{Lu}{2,}/u.test(word) ? CAPITAL : LETTER));
    return Math.ceil(Math.max(...widths) * typography[variant].fontSize * scale);
  };
};
