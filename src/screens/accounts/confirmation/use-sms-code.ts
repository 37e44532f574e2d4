import {useEffect, useState} from 'react';
import {smsCode} from '@/shared/platform/sms-code';
import {codeIn} from './code-texts';

/** The last code that a text message has brought. The phone reads one message a request, so each code asks anew. */
export const useSmsCode = (attemptToken?: string | null) => {
  const [code, setCode] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt waits for another message
  useEffect(() => smsCode.onMessage(message => setCode(codeIn(message))), [attemptToken]);
  return code;
};
