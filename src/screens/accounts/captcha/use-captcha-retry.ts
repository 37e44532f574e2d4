import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {useEffect, useEffectEvent, useId, useRef} from 'react';
import {$tokenStore, updateAuthTokens} from '@/entities/session';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {say, untilTouched} from '@/shared/lib/snack';
import {createAppStore} from '@/shared/lib/store';

const captchaOpened = createEvent<string>();
const $lastAsker = createAppStore('', {session: true}).on(captchaOpened, (_, asker) => asker);

/**
 * For requests that the cloud may answer with a captcha. The function it gives keeps the request and opens the
 * captcha; once that is solved, `send` gets the request again with the token. A token serves one request, of the
 * screen that opened the captcha last: the screens below may still wait for one that the user never solved.
 */
export const useCaptchaRetry = <Request>(
  send: (request: Request, captchaToken: string) => void,
  goToCaptcha: () => void,
) => {
  const id = useId();
  const request = useRef<Request>(undefined);
  const whenOnTop = useWhenOnTop();
  const [{captchaToken}, lastAsker] = useUnit([$tokenStore, $lastAsker]);

  const sendAgain = useEffectEvent((token: string) => send(request.current as Request, token));
  useEffect(() => {
    if (!captchaToken || lastAsker !== id) return;
    updateAuthTokens({captchaToken: null});
    sendAgain(captchaToken);
  }, [captchaToken, lastAsker, id]);

  return (refused: Request) =>
    whenOnTop(() => {
      request.current = refused;
      captchaOpened(id);
      goToCaptcha();
    });
};

/** For a token that the cloud no longer takes. */
export const sayStaleCaptcha = say('Данные от SmartCaptcha неактуальны. Попробуйте ещё раз.', untilTouched);
