import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export const AppUpdate = ({onUpdatePress}: {onUpdatePress: () => void}) => (
  <ActionPageTemplate
    iconName="IconSettingsChecked"
    title="Обновите приложение"
    subtitle="Мы кое-что улучшили и исправили ошибки, чтобы приложение работало без проблем"
  >
    <Button size="large" mt={16} onPress={onUpdatePress}>
      Обновить
    </Button>
  </ActionPageTemplate>
);
