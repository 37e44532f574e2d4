import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type AccountNotFoundProps = {onRegisterPress: () => void; onSwitchPhonePress: () => void};

export const AccountNotFound = ({onRegisterPress, onSwitchPhonePress}: AccountNotFoundProps) => (
  <ActionPageTemplate
    iconName="IconAccountMarked"
    title={'Мы не нашли аккаунт\nс этим номером'}
    subtitle={
      'Проверьте номер и попробуйте ещё раз.\nВы также можете зарегистрироваться, используя этот номер'
    }
  >
    <Button size="large" mt={16} color="secondary" onPress={onSwitchPhonePress}>
      Использовать другой номер
    </Button>
    <Button size="large" mt={2} onPress={onRegisterPress}>
      Зарегистрироваться
    </Button>
  </ActionPageTemplate>
);
