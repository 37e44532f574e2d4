import {useWhenOnTop} from '@/shared/lib/navigation';
import {Snack} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';

/**
 * For who has chosen a password that the cloud has most likely taken, though its answer was lost. It wants a captcha before
 * it lets them in, which the sign-in page has.
 */
export const useSignInInstead = () => {
  const move = useMove();
  const whenOnTop = useWhenOnTop();
  return () =>
    whenOnTop(() => {
      move.toTop();
      tell();
    }, tell);
};

const tell = () => Snack.info({message: 'Войдите с новым паролем'});
