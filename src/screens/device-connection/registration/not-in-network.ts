import {alert} from '@/shared/platform/alert';

type Answers = {
  ssid: string | null;
  /** For who thinks that it is all right. */
  onContinue: () => void;
  onSettings: () => void;
};

/** The appliance has not reached the home network. */
export const tellNotInNetwork = ({ssid, onContinue, onSettings}: Answers) =>
  alert(
    'Устройство не подключено к WiFi',
    [
      '',
      '1. Проверьте корректность данных сети.',
      `Название: ${ssid ?? ''}`,
      '2. Убедитесь, что сеть использует частоту 2.4 ГГц.',
      '3. Убедитесь, что сеть использует протокол безопасности WPA/WPA2. При использовании WPA3 устройства могут подключаться некорректно.',
    ].join('\n'),
    [
      {text: 'Все равно продолжить', style: 'cancel', onPress: onContinue},
      {text: 'Настройки WiFi', style: 'destructive', onPress: onSettings},
    ],
  );
