export {SteadyLetters, useLetters, useSteadyFont} from './steady-letters';
export {Typography, type TypographyProps} from './typography';
export {useWordRoom} from './use-word-room';
export {useIsCramped, WholeWords} from './whole-words';
