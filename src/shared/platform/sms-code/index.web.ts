/*
 * The text messages arrive over the home line, as `smsReceived` events.
 */
import {home} from '../home-line';
import type {SmsCode} from './types';

export const smsCode: SmsCode = {onMessage: listener => home.on('smsReceived', listener)};
