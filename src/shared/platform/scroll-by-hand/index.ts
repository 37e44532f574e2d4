/*
 * Fingers begin a drag, code that scrolls does not: one event is enough.
 */
import type {OnScrollByHand} from './types';

export const onScrollByHand: OnScrollByHand = tell => ({onScrollBeginDrag: tell});
