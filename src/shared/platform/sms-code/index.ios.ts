import type {SmsCode} from './types';

/** No app reads an iPhone's messages: the keyboard itself offers the code. The library for Android fails when it is loaded. */
export const smsCode: SmsCode = {onMessage: () => () => undefined};
