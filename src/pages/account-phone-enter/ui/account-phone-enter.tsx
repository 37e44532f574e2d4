import {FormProvider} from 'react-hook-form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {
  PersonalDataConsent,
  PhoneField,
  type PhoneRecord,
  phoneRecord,
  usePhoneForm,
} from '@/widgets/phone-form';

export type AccountPhoneEnterProps = {
  headerTitle: string;
  initialCountry: string;
  initialPhone: string;
  isLoading: boolean;
  onAgreementPress: () => void;
  onSubmit: (record: PhoneRecord) => void;
};

export const AccountPhoneEnter = ({
  headerTitle,
  initialCountry,
  initialPhone,
  isLoading,
  onAgreementPress,
  onSubmit,
}: AccountPhoneEnterProps) => {
  const form = usePhoneForm({
    countryCode: initialCountry,
    phone: initialPhone,
    isPersonalDataConsentPermitted: false,
  });
  const submit = form.handleSubmit(values => onSubmit(phoneRecord(values)));
  return (
    <FormPage
      title={headerTitle}
      subtitle="Введите номер телефона от аккаунта, мы отправим на него одноразовый код"
      footer={
        <Button size="large" disabled={!form.formState.isValid} isLoading={isLoading} onPress={submit}>
          Далее
        </Button>
      }
    >
      <FormProvider {...form}>
        <PhoneField />
        <PersonalDataConsent onAgreementPress={onAgreementPress} />
      </FormProvider>
    </FormPage>
  );
};
