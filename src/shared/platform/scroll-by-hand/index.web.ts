import type {OnScrollByHand} from './types';

/** A browser tells that a list scrolls, not who scrolls it. Fingers, the mouse, its wheel and keys tell. */
export const onScrollByHand: OnScrollByHand = tell => ({onPointerDown: tell, onWheel: tell, onKeyDown: tell});
