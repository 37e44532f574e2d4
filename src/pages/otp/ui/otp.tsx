import {useEffect, useEffectEvent, useState} from 'react';
import {digitsOf} from '@/shared/lib/digits-of';
import {formatSeconds} from '@/shared/lib/time';
import {Button, TextField} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {useCountdown} from './use-countdown';

export type OTPProps = {
  /** The end of the number that the code went to. */
  phone: string;
  /** The last code that the phone read from a text message. */
  codeFromSMS?: string;
  error?: string;
  isLoading: boolean;
  /** Seconds before a new code may be asked for. */
  resendTimeoutSec?: number;
  onEnterCode: (code: string) => void;
  onResend: () => void;
};

const CODE_LENGTH = 4;

export const OTP = ({
  phone,
  codeFromSMS,
  error,
  isLoading,
  resendTimeoutSec = 0,
  onEnterCode,
  onResend,
}: OTPProps) => {
  const secondsLeft = useCountdown(resendTimeoutSec);
  const [code, setCode] = useState('');
  const enter = useEffectEvent(onEnterCode);
  useEffect(() => {
    if (codeFromSMS) setCode(codeFromSMS);
  }, [codeFromSMS]);
  useEffect(() => {
    if (code.length === CODE_LENGTH) enter(code);
  }, [code]);
  return (
    <FormPage
      title="Введите код из СМС"
      subtitle={`Мы отправили сообщение с кодом на указанный вами номер ${phone}`}
      footer={
        <Button
          size="large"
          color="secondary"
          disabled={secondsLeft > 0}
          isLoading={isLoading}
          onPress={onResend}
        >
          {secondsLeft > 0
            ? `Отправить повторно через ${formatSeconds(secondsLeft)}`
            : 'Отправить код ещё раз'}
        </Button>
      }
    >
      <TextField
        autoFocus
        value={code}
        onChange={text => setCode(keepCode(text, code))}
        placeholder="Введите одноразовый код"
        aria-label="Одноразовый код"
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        hasError={Boolean(error)}
        startCaption={error || ' '}
      />
    </FormPage>
  );
};

/**
 * The code in a text, which may be pasted with the message around it, also behind digits that stand there already. One digit
 * more than it has is left out.
 */
const keepCode = (text: string, before: string) => {
  const added = text.startsWith(before) ? digitsOf(text.slice(before.length)) : '';
  const digits = added.length >= CODE_LENGTH ? added : digitsOf(text);
  const isOneTooMany = digits.length > CODE_LENGTH && text.length === before.length + 1;
  return isOneTooMany ? before : digits.slice(0, CODE_LENGTH);
};
