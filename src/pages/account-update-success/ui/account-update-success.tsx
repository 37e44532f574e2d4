import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type AccountUpdateSuccessProps = {onActionButtonPress: () => void};

export const AccountUpdateSuccess = ({onActionButtonPress}: AccountUpdateSuccessProps) => (
  <ActionPageTemplate iconName="IconPersonOnChecked" title="Готово" subtitle="Данные профиля изменены">
    <Button size="large" mt={16} onPress={onActionButtonPress}>
      Хорошо
    </Button>
  </ActionPageTemplate>
);
