import {useCallback, useEffect, useRef} from 'react';
import {$tuyaAuth, signInToTuya, useGetTuyaCredentials, usePostTuyaVerifyRegistration} from '@/entities/tuya';
import {isTemporary} from '@/shared/api';
import {say, untilTouched} from '@/shared/lib/snack';

/**
 * Signs in to the user's account on the Tuya platform, which the cloud makes when there is none, so that the user's home
 * there is known. What is returned waits for that, and tries again what has failed.
 */
export const useTuyaHome = () => {
  const {refetch} = useGetTuyaCredentials({enabled: false});
  const {mutateAsync: register} = usePostTuyaVerifyRegistration({meta: {isPressed: false}});

  const signIn = useCallback(async () => {
    const {isTuyaAuthenticated, homeId} = $tuyaAuth.getState();
    if (isTuyaAuthenticated && homeId !== null) return;
    try {
      const {data, error} = await refetch();
      if (isTemporary(error)) return tellNotSignedIn(); // there may be an account, which a new one would replace
      const {email = '', password = ''} = data?.data ?? {};
      if (email || password) return await signInToTuya({email, password});
      const {login, password: own} = (await register()).data;
      if (login || own) await signInToTuya({email: login, password: own});
    } catch {
      tellNotSignedIn();
    }
  }, [refetch, register]);

  // Two at once would sign each other out.
  const running = useRef<Promise<void>>(undefined);
  const findHome = useCallback(() => {
    running.current ??= signIn().finally(() => {
      running.current = undefined;
    });
    return running.current;
  }, [signIn]);

  useEffect(() => void findHome(), [findHome]);
  return findHome;
};

const tellNotSignedIn = say('Что-то пошло не так. Попробуйте ещё раз.', untilTouched);
