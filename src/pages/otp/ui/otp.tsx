/*
 * Asks for the code sent by text message and reports it as soon as it is complete, without a
 * submit button. Typed, pasted and automatically read codes all end up in one state, and an effect
 * on that state calls onEnterCode. The footer button asks for a new code once the countdown has
 * reached 0.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {formatSeconds} from '@/shared/lib/time';
import {Button, TextField} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {CODE_LENGTH, keepCode} from './code';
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
  // Reads the latest onEnterCode without being a dependency, so a parent that passes a new
  // function on each render does not make the same code go out again.
  const enter = useEffectEvent(onEnterCode);
  useEffect(() => {
    // Replaces whatever has been typed. The effect runs only when the value differs, so a second
    // message with the same code does not refill the field.
    if (codeFromSMS) setCode(codeFromSMS);
  }, [codeFromSMS]);
  useEffect(() => {
    // Runs per change of code: going from 9270 to 927 and back to 9270 reports it twice, while a
    // rejected fifth digit leaves the state equal and reports nothing.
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
