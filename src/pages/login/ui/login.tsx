import {useEffect, useState} from 'react';
import {FormProvider} from 'react-hook-form';
import {required} from '@/shared/lib/validators';
import {Box, Icon} from '@/shared/ui/atoms';
import {PasswordField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {KeyboardAvoidingWithSafeAreaTemplate, PageTemplate} from '@/shared/ui/templates';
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

const passwordRules = [required({message: 'Обязательное поле'})];

export const Login = ({
  error,
  initialCountry,
  initialPhone,
  isLoading,
  onAgreementPress,
  onLogin,
  onRecoverPassword,
  onRegister,
}: LoginProps) => {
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
    <KeyboardAvoidingWithSafeAreaTemplate>
      <PageTemplate
        isScrollable
        backgroundVariant="primary"
        scrollViewProps={{keyboardShouldPersistTaps: 'handled'}}
      >
        <FormProvider {...form}>
          <Box flexGrow={1} p={12} style={{gap: 8}}>
            <Box alignItems="center" py={32}>
              <Icon name="IconLogoOVN" size={96} />
            </Box>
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
            />
            <PersonalDataConsent onAgreementPress={onAgreementPress} />
            <Button
              size="large"
              mt={16}
              disabled={!form.formState.isValid}
              isLoading={isLoading}
              onPress={submit}
            >
              Войти
            </Button>
            <Button size="large" variant="text" color="additional" onPress={onRecoverPassword}>
              Восстановление пароля
            </Button>
            <Button size="large" color="secondary" mt="auto" onPress={onRegister}>
              Регистрация
            </Button>
          </Box>
        </FormProvider>
      </PageTemplate>
    </KeyboardAvoidingWithSafeAreaTemplate>
  );
};
