import {makeRandomUUID} from './time-id';

let count = 0;

/** Two subscriptions of one moment must not end each other. */
export const createTransactionId = () => `${makeRandomUUID(new Date())}-${++count}`;
