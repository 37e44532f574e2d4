/*
 * Maps each row variant to the typography of its title and captions and to the captions' colour.
 */
import type {Palette, TypographyVariant} from '../../theme';

type Look = {
  title: TypographyVariant;
  /** Of the lines above and below the title. */
  caption: TypographyVariant;
  captionColour: keyof Palette['text'];
  isUpperCase?: boolean;
};

/**
 * `satisfies` checks the entries yet keeps their keys, from which TextItemVariant is derived: a
 * new entry here extends the type by itself.
 */
const variants = {
  basic: {title: 'text1', caption: 'caption1', captionColour: 'tertiary'},
  bold: {title: 'title2', caption: 'caption1', captionColour: 'tertiary'},
  header: {title: 'h1', caption: 'text2', captionColour: 'secondary'},
  text1: {title: 'title1', caption: 'text2', captionColour: 'secondary'},
  text2: {title: 'text2', caption: 'text2', captionColour: 'secondary'},
  subtext: {title: 'subtext', caption: 'caption1', captionColour: 'secondary', isUpperCase: true},
} satisfies Record<string, Look>;

export type TextItemVariant = keyof typeof variants;

/**
 * Returning the wider Look lets callers read `isUpperCase` on variants that do not set it.
 */
export const lookOf = (variant: TextItemVariant): Look => variants[variant];
