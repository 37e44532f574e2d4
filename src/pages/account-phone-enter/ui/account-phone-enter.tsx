/*
 * Takes a phone number and a consent to the use of personal data, then gives the owner a phone
 * record. The outer component only passes the starting values to PhoneForm; the inner one must be
 * rendered inside it, because it reads the form from react-hook-form's context.
 */
import {useFormContext, useFormState} from 'react-hook-form';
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

export type AccountPhoneEnterProps = {
  headerTitle: string;
  initialCountry: string;
  initialPhone: string;
  isLoading: boolean;
  onAgreementPress: () => void;
  onSubmit: (record: PhoneRecord) => void;
};

/**
 * The consent starts as false at each mount and has no prop, so an owner cannot give it in
 * advance.
 */
export const AccountPhoneEnter = ({initialCountry, initialPhone, ...page}: AccountPhoneEnterProps) => (
  <PhoneForm
    initial={{countryCode: initialCountry, phone: initialPhone, isPersonalDataConsentPermitted: false}}
  >
    <Page {...page} />
  </PhoneForm>
);

type PageProps = Omit<AccountPhoneEnterProps, 'initialCountry' | 'initialPhone'>;

const Page = ({headerTitle, isLoading, onAgreementPress, onSubmit}: PageProps) => {
  const {handleSubmit} = useFormContext<PhoneFormValues>();
  // Called without a control, so it too reads the form from the context and redraws this page when
  // validity changes.
  const {isValid} = useFormState();
  return (
    <FormPage
      title={headerTitle}
      subtitle="Введите номер телефона от аккаунта, мы отправим на него одноразовый код"
      footer={
        <Button
          size="large"
          disabled={!isValid}
          isLoading={isLoading}
          onPress={handleSubmit(values => onSubmit(phoneRecord(values)))}
        >
          Далее
        </Button>
      }
    >
      <PhoneField />
      <PersonalDataConsent onAgreementPress={onAgreementPress} />
    </FormPage>
  );
};
