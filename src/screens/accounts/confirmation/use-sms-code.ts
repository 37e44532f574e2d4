import {useEffect, useState} from 'react';
import {codeIn} from '@/pages/otp';
import {smsCode} from '@/shared/platform/sms-code';

/** The last code that a text message has brought. The phone hears one message: for each new code it listens anew. */
export const useSmsCode = (isAskingAnew: boolean) => {
  const [code, setCode] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new code comes in another message
  useEffect(() => smsCode.onMessage(message => setCode(codeIn(message))), [isAskingAnew]);
  return code;
};
