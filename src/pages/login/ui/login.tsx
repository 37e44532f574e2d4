/*
 * Lets a person log in with a phone number and a password. Login lays out the page and gives
 * PhoneForm its first values; Fields, rendered inside that form, reads it from the context, checks
 * it and hands a finished record to onLogin. An error from outside comes down to Password, which
 * shows it until the person types again.
 */
import {type ComponentProps, useEffect, useState} from 'react';
import {useFormContext, useFormState, useWatch} from 'react-hook-form';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Icon} from '@/shared/ui/atoms';
import {filled, PasswordField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {
  PersonalDataConsent,
  PhoneField,
  PhoneForm,
  type PhoneFormValues,
  type PhoneRecord,
  phoneRecord,
} from '@/widgets/phone-form';

/**
 * What leaves the page: the record made from the phone fields, plus the password as typed.
 */
export type LoginRecord = PhoneRecord & {password: string};

export type LoginProps = {
  /** What the cloud has against the number or the password. */
  error?: string;
  initialCountry: string;
  initialPhone: string;
  isLoading: boolean;
  onAgreementPress: () => void;
  onLogin: (record: LoginRecord) => void;
  onRecoverPassword: () => void;
  onRegister: () => void;
};

/**
 * What the form holds while it is being filled in; phoneRecord turns the phone part into what
 * LoginRecord needs.
 */
type LoginValues = PhoneFormValues & {password: string};

/**
 * Made once, outside the components, so the field gets the same array at every render.
 */
const passwordRules = [filled('Обязательное поле')];

/**
 * Registration and password recovery lie outside the form, so they can be pressed whatever the
 * fields contain.
 */
export const Login = ({
  initialCountry,
  initialPhone,
  onRegister,
  onRecoverPassword,
  ...fields
}: LoginProps) => (
  <FormPage
    footer={
      <Button size="large" color="secondary" onPress={onRegister}>
        Регистрация
      </Button>
    }
  >
    <Box alignItems="center" py={32} style={{marginTop: useSafeAreaInsets().top}}>
      <Icon name="IconLogoOVN" size={96} />
    </Box>
    <PhoneForm<LoginValues>
      initial={{
        countryCode: initialCountry,
        phone: initialPhone,
        password: '',
        isPersonalDataConsentPermitted: false,
      }}
    >
      <Fields {...fields} />
    </PhoneForm>
    <Button size="large" variant="text" color="additional" onPress={onRecoverPassword}>
      Восстановление пароля
    </Button>
  </FormPage>
);

type FieldsProps = Pick<LoginProps, 'error' | 'isLoading' | 'onAgreementPress' | 'onLogin'>;

/**
 * Has to be rendered inside PhoneForm, because both form hooks find the form through the context.
 */
const Fields = ({error, isLoading, onAgreementPress, onLogin}: FieldsProps) => {
  const {handleSubmit} = useFormContext<LoginValues>();
  const {isValid} = useFormState();
  // handleSubmit calls onLogin only when the rules are met. The button and the keyboard's submit
  // key share this function; during loading the key gets undefined instead, so it can't send a
  // second login.
  const submit = handleSubmit(values => onLogin({...phoneRecord(values), password: values.password}));
  return (
    <>
      <PhoneField />
      <Password error={error} onSubmitEditing={isLoading ? undefined : submit} />
      <PersonalDataConsent onAgreementPress={onAgreementPress} />
      <Button size="large" mt={16} disabled={!isValid} isLoading={isLoading} onPress={submit}>
        Войти
      </Button>
    </>
  );
};

type PasswordProps = Pick<ComponentProps<typeof PasswordField>, 'error' | 'onSubmitEditing'>;

const Password = ({error, onSubmitEditing}: PasswordProps) => {
  // The watch sits here and not in Fields, so by itself it draws only this component again for
  // each typed letter. The eye is offered once there is something to reveal.
  const isEmpty = useWatch<LoginValues, 'password'>({name: 'password'}) === '';
  // A copy of the error, because typing must hide it while the prop still holds it.
  const [shownError, setShownError] = useState(error);
  // Takes over each change of the prop, including a change to undefined, which clears the text.
  useEffect(() => setShownError(error), [error]);
  return (
    <PasswordField<LoginValues>
      name="password"
      rules={passwordRules}
      error={shownError}
      onChange={() => setShownError(undefined)}
      hasEye={!isEmpty}
      placeholder="Пароль"
      aria-label="Пароль"
      autoComplete="current-password"
      onSubmitEditing={onSubmitEditing}
    />
  );
};
