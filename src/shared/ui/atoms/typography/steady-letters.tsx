import {createContext, type ReactNode, useContext} from 'react';
import type {TextStyle} from 'react-native';
import {useLetterScale} from '@/shared/platform/letters';

type Props = {
  /** How many times as large as designed the letters become at most. */
  most?: number;
  children: ReactNode;
};

/** Surrounds what stands in a drawing, or another place that doesn't grow with its letters: they grow little. */
export const SteadyLetters = ({most, children}: Props) => (
  <Share.Provider value={Math.min(useContext(Share), useSteadyShare(most))}>{children}</Share.Provider>
);

/** The part of their designed size that letters are given here, since the phone enlarges that. */
const Share = createContext(1);

const useSteadyShare = (most = 1.2) => Math.min(1, most / useLetterScale());

type Font = Pick<TextStyle, 'fontSize' | 'lineHeight'>;

/** A text's style with the size that its letters have here. */
export const useLetters = <Own extends Font>(font: Own) => shrink(font, useContext(Share));

/** The same for texts that a library draws: they don't know what surrounds them. */
export const useSteadyFont = <Own extends Font>(font: Own) => shrink(font, useSteadyShare());

function shrink<Own extends Font>(font: Own, share: number): Own {
  if (share === 1) return font;
  const {fontSize, lineHeight} = font;
  return {...font, fontSize: fontSize && share * fontSize, lineHeight: lineHeight && share * lineHeight};
}
