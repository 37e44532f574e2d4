import {startOtpListener} from 'react-native-otp-verify';
import type {SmsCode} from './types';

export const smsCode: SmsCode = {
  onMessage: listener => {
    const listening = startOtpListener(listener).catch(() => undefined); // without the service the user types the code
    return () => void listening.then(subscription => subscription?.remove());
  },
};
