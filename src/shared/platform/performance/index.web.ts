import type {Performance} from './types';

/** The browser measures by its own tools. */
export const performance: Performance = {enable: () => undefined};
