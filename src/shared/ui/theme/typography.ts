/**
 * Makes the table of text styles from three weights of one typeface. `face` takes family and
 * weight first, then size and line height, so an entry such as `semiBold(22, 28)` gives font size
 * 22 on lines of 28.
 */
const face =
  (fontFamily: string, fontWeight: '500' | '600' | '700') => (fontSize: number, lineHeight: number) => ({
    fontFamily,
    fontWeight,
    fontSize,
    lineHeight,
  });

/**
 * Each weight has a family name of its own, so the two arguments must change together.
 */
const bold = face('Montserrat-Bold', '700');
const semiBold = face('Montserrat-SemiBold', '600');
const medium = face('Montserrat-Medium', '500');

export const typography = {
  h0: bold(32, 32),
  h1: semiBold(22, 28),
  title1: semiBold(18, 24),
  title2: semiBold(16, 20),
  subtitle: semiBold(15, 20),
  text1: medium(16, 24),
  text2: medium(14, 20),
  subtext: semiBold(13, 16),
  label: semiBold(12, 16),
  caption1: medium(11, 16),
  caption2: semiBold(8, 12),
  captionTab: semiBold(14, 16),
  button1: semiBold(16, 20),
  button2: semiBold(13, 16),
};

export type TypographyVariant = keyof typeof typography;
