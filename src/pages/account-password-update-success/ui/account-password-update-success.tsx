import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type AccountPasswordUpdateSuccessProps = {onAuthPress: () => void};

export const AccountPasswordUpdateSuccess = ({onAuthPress}: AccountPasswordUpdateSuccessProps) => (
  <ActionPageTemplate
    iconName="IconShieldChecked"
    title="Пароль изменен"
    subtitle="Теперь вы можете войти в аккаунт с новым паролем"
  >
    <Button size="large" mt={16} onPress={onAuthPress}>
      Войти
    </Button>
  </ActionPageTemplate>
);
