import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type AccountAlreadyExistsProps = {onRetryLogin: () => void; onUseAnotherNumber: () => void};

export const AccountAlreadyExists = ({onRetryLogin, onUseAnotherNumber}: AccountAlreadyExistsProps) => (
  <ActionPageTemplate
    iconName="IconPersonOnChecked"
    title="Аккаунт с этим номером уже создан"
    subtitle="Вы можете авторизоваться, либо зарегистрироваться с другим номером"
  >
    <Button size="large" mt={16} onPress={onRetryLogin}>
      Авторизоваться
    </Button>
    <Button size="large" mt={2} color="secondary" onPress={onUseAnotherNumber}>
      Использовать другой номер
    </Button>
  </ActionPageTemplate>
);
