import type {TouchAreaProps} from './types';

/** The phone widens the area by itself. */
export const TouchArea = (_props: TouchAreaProps) => null;
