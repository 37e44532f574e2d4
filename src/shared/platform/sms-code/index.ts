import {removeListener, startOtpListener} from 'react-native-otp-verify';
import type {SmsCode} from './types';

export const smsCode: SmsCode = {
  onMessage: listener => {
    startOtpListener(listener).catch(() => undefined); // without the service the user types the code
    return removeListener;
  },
};
