/*
 * Asks for the code that was mailed to the user. TypeOnePage holds the single field and gives back
 * its bare text, which goes on to the caller wrapped as {code}.
 */
import {required} from '@/shared/lib/validators';
import {TypeOnePage} from '@/widgets/form-page';

type TuyaVerifyEmailConfirmProps = {
  /** Where the code was sent. */
  email: string;
  isLoading: boolean;
  onSubmit: (values: {code: string}) => void;
};

/**
 * Built once outside the component, so that renders share one array.
 */
const rules = [required({message: 'Обязательно для заполнения'})];

export const TuyaVerifyEmailConfirm = ({email, isLoading, onSubmit}: TuyaVerifyEmailConfirmProps) => (
  <TypeOnePage
    title="Введите проверочный код"
    subtitle={`Мы отправили письмо с кодом на указанную вами почту ${email}`}
    rules={rules}
    placeholder="Введите код"
    maxLength={20}
    autoCapitalize="none"
    buttonTitle="Далее"
    isLoading={isLoading}
    onSubmit={code => onSubmit({code})}
  />
);
