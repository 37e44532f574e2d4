import {resultPage} from '@/shared/ui/templates';

export const AppUpdate = resultPage({
  iconName: 'IconSettingsChecked',
  title: 'Обновите приложение',
  subtitle: 'Мы кое-что улучшили и исправили ошибки, чтобы приложение работало без проблем',
  buttons: {onUpdatePress: 'Обновить'},
});
