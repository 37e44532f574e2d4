import {createContext, type ReactNode, useContext} from 'react';
import type {TextStyle} from 'react-native';
import {useLetterScale} from '@/shared/platform/letters';

type Props = {
  /** How many times as large as designed the letters become at most. */
  most?: number;
  children: ReactNode;
};

/** Surrounds what stands in a drawing, or another place that doesn't grow with its letters: they grow little. */
export const SteadyLetters = ({most = 1.2, children}: Props) => {
  const share = Math.min(1, most / useLetterScale());
  return <Share.Provider value={share}>{children}</Share.Provider>;
};

/** The part of their designed size that letters are given here, since the phone enlarges that. */
const Share = createContext(1);

/** A text's style with the size that its letters have here. */
export const useLetters = <Font extends Pick<TextStyle, 'fontSize' | 'lineHeight'>>(font: Font): Font => {
  const share = useContext(Share);
  if (share === 1) return font;
  const {fontSize, lineHeight} = font;
  return {...font, fontSize: fontSize && share * fontSize, lineHeight: lineHeight && share * lineHeight};
};
