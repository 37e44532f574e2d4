import {required, validateEmail} from '@/shared/lib/validators';
import {emailInput} from '@/shared/ui/form';
import {TypeOnePage} from '@/widgets/form-page';

type TuyaVerifyEmailProps = {
  /** Fills the field as soon as it is known, unless something has been typed by then: the code goes there. */
  defaultEmail: string;
  isLoading: boolean;
  onSubmit: (values: {email: string}) => void;
};

const rules = [required({message: 'Обязательно для заполнения'}), validateEmail()];

export const TuyaVerifyEmail = ({defaultEmail, isLoading, onSubmit}: TuyaVerifyEmailProps) => (
  <TypeOnePage
    title="Регистрация"
    subtitle="Введите ваш e-mail для регистрации устройства. На данную почту придет проверочный код"
    initial={defaultEmail}
    rules={rules}
    label="Email"
    placeholder="E-mail"
    maxLength={30}
    {...emailInput}
    buttonTitle="Далее"
    isLoading={isLoading}
    onSubmit={email => onSubmit({email})}
  />
);
