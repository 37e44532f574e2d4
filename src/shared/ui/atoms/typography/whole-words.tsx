import type {ReactNode} from 'react';
import {useWindowDimensions} from 'react-native';
import {useLetterScale} from '@/shared/platform/letters';
import type {TypographyVariant} from '../../theme';
import {SteadyLetters} from './steady-letters';
import {useWordRoom} from './use-word-room';

type Props = {
  texts: readonly (readonly [text: string | undefined, variant: TypographyVariant])[];
  /** The part of the screen's width that is not theirs. */
  taken: number;
  children: ReactNode;
};

/** Surrounds texts whose letters grow only until their longest word fills its line: none is broken. */
export const WholeWords = ({texts, taken, children}: Props) => {
  const {width} = useWindowDimensions();
  const scale = useLetterScale();
  const roomOf = useWordRoom();
  // On most phones the letters are as they were designed, and no row need measure its words.
  if (scale <= 1) return <SteadyLetters most={1}>{children}</SteadyLetters>;
  const longest = Math.max(...texts.map(([text = '', variant]) => roomOf(text, variant)));
  const most = (scale * (width - taken)) / longest;
  return <SteadyLetters most={Math.max(1, most)}>{children}</SteadyLetters>;
};

/** Whether the letters are so large on so narrow a screen that a long word wants a line with no icon beside it. */
export const useIsCramped = () => useWindowDimensions().width / useLetterScale() < 200;
