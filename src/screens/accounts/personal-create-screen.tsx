/*
 * Finishes the registration: joins the form's personal data with the password and the registration
 * token kept by earlier pages, and sends them in one request. Success goes to `signIn`, which
 * saves the token pair and then clears what the registration had stored. The form starts with the
 * names and the email found in the personal data store, or with empty fields.
 */
import {useUnit} from 'effector-react';
import {
  $passwordStore,
  $personalDataStore,
  $tokenStore,
  resetPasswordStore,
  resetPersonalData,
  saveTokenPairFx,
  updateAuthTokens,
  usePostRegistrationCompletion,
} from '@/entities/session';
import {AccountPersonalCreate} from '@/pages/account-personal-create';
import {apiErrorGuard, type CreateAuthCredentialsResponse} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say} from '@/shared/lib/snack';
import type {PersonalData} from '@/widgets/personal-data-form';
import {useSignInInstead} from './use-sign-in-instead';

const sayFailed = say('Ошибка регистрации. Попробуйте ещё раз.');
/**
 * For a 409 that is not a demand for a captcha.
 */
const sayTaken = say('Ошибка регистрации. Обратитесь в контактный центр');

export const AccountPersonalCreateScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'profileReg'});
  const known = useUnit($personalDataStore);
  const signInInstead = useSignInInstead();
  const {send, isLoading} = usePostRegistrationCompletion({
    onSuccess: ({data}) => signIn(data),
    onError: apiErrorGuard({
      400: sayFailed,
      404: sayFailed,
      409: {CaptchaChallengeRequired: signInInstead, otherwise: sayTaken},
      422: sayFailed,
    }),
  });

  // The newsletter consent is split off because the request carries it beside the profile, under
  // another name.
  const register = ({isAgreedForNewsletters, ...profile}: PersonalData) => {
    const {password} = $passwordStore.getState();
    const {registrationToken} = $tokenStore.getState();
    // Both stores are read at submit time, and if either value is gone the user gets the error
    // snack and no request is made.
    if (!password || !registrationToken) return sayFailed();
    send({
      registrationToken,
      password,
      profile,
      isMarketingConsentPermitted: isAgreedForNewsletters,
    });
  };
  return (
    <AccountPersonalCreate
      defaultPersonalDataValues={{
        firstName: known.firstName ?? '',
        lastName: known.lastName ?? '',
        middleName: known.middleName ?? '',
        email: known.email ?? '',
        isAgreedForNewsletters: true,
      }}
      isLoading={isLoading}
      onSubmit={register}
    />
  );
};

/**
 * The snack is the second argument of `then`, so it answers only a failure to save the tokens. In
 * that case the clean-up is skipped, and the password, the personal data and the registration
 * token stay in their stores.
 */
const signIn = (tokens: CreateAuthCredentialsResponse) =>
  saveTokenPairFx(tokens).then(() => {
    updateAuthTokens({registrationToken: null});
    resetPersonalData();
    resetPasswordStore();
  }, say('Не удалось авторизоваться. Попробуйте ещё раз.'));
