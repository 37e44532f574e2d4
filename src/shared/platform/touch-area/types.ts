import type {Insets} from 'react-native';

/** Lies within what can be pressed and widens it, as `hitSlop` says. */
export type TouchAreaProps = {hitSlop?: Insets | number | null};
