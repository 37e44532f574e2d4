import {useEffect, useState} from 'react';
import {FormProvider} from 'react-hook-form';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Icon} from '@/shared/ui/atoms';
import {filled, PasswordField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {
  PersonalDataConsent,
  PhoneField,
  type PhoneFormValues,
  type PhoneRecord,
  phoneRecord,
  usePhoneForm,
} from '@/widgets/phone-form';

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

type LoginValues = PhoneFormValues & {password: string};

const passwordRules = [filled('Обязательное поле')];

export const Login = ({onRegister, onRecoverPassword, ...form}: LoginProps) => (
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
    <LoginForm {...form} />
    <Button size="large" variant="text" color="additional" onPress={onRecoverPassword}>
      Восстановление пароля
    </Button>
  </FormPage>
);

type FormProps = Omit<LoginProps, 'onRegister' | 'onRecoverPassword'>;

// Apart, since a form draws itself once more as soon as it is ready, and at each letter.
const LoginForm = ({
  error,
  initialCountry,
  initialPhone,
  isLoading,
  onAgreementPress,
  onLogin,
}: FormProps) => {
  const form = usePhoneForm<LoginValues>({
    countryCode: initialCountry,
    phone: initialPhone,
    password: '',
    isPersonalDataConsentPermitted: false,
  });
  const [shownError, setShownError] = useState(error);
  useEffect(() => setShownError(error), [error]);
  const submit = form.handleSubmit(values => onLogin({...phoneRecord(values), password: values.password}));
  return (
    <>
      <FormProvider {...form}>
        <PhoneField />
        <PasswordField<LoginValues>
          name="password"
          rules={passwordRules}
          error={shownError}
          onChange={() => setShownError(undefined)}
          hasEye={form.watch('password') !== ''}
          placeholder="Пароль"
          aria-label="Пароль"
          autoComplete="current-password"
          onSubmitEditing={isLoading ? undefined : submit}
        />
        <PersonalDataConsent onAgreementPress={onAgreementPress} />
      </FormProvider>
      <Button size="large" mt={16} disabled={!form.formState.isValid} isLoading={isLoading} onPress={submit}>
        Войти
      </Button>
    </>
  );
};
