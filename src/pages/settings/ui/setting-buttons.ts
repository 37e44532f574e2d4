/*
 * Holds the fixed table of settings sections and filters it by a map of switches.
 * getSettingsButtons first drops the buttons that are switched off, then the sections left empty,
 * and keeps the table's order. The ids in the table also form the type that callers and switches
 * must use.
 */
import type {IconName} from '@/shared/ui/icons';

export type SettingsButton = {
  /**
   * A union of the literal ids in the table, so a new entry there extends it and a misspelt id
   * fails to compile.
   */
  id: (typeof settingButtonsConfig)[number]['buttons'][number]['id'];
  title: string;
  subCaption?: string;
  iconName: IconName;
};

export type SettingsSection = {title: string; buttons: SettingsButton[]};

/**
 * Needs its "as const": without it the ids would widen to string and the union above would be
 * lost. With all four device buttons set to false, for example, the second section goes as a
 * whole.
 */
const settingButtonsConfig = [
  {
    title: 'АККАУНТ',
    buttons: [
      {
        id: 'profile',
        title: 'Настройки профиля',
        subCaption: 'Персональные данные',
        iconName: 'IconPersonOff',
      },
      {
        id: 'appSettings',
        title: 'Настройки приложения',
        subCaption: 'Оформление и другие настройки',
        iconName: 'IconShield',
      },
    ],
  },
  {
    title: 'УСТРОЙСТВА',
    buttons: [
      {id: 'shareDevices', title: 'Поделиться устройствами', iconName: 'IconLink'},
      {id: 'deviceManagement', title: 'Управление устройствами', iconName: 'IconCorvaneC'},
      {
        id: 'roomSettings',
        title: 'Настройка комнат',
        subCaption: 'Управление комнатами и устройствами',
        iconName: 'IconHome',
      },
      {id: 'voice', title: 'Голосовые помощники', subCaption: 'Подключение к Алисе', iconName: 'IconVoice'},
    ],
  },
  {
    title: 'ПОДДЕРЖКА И ПРАВИЛА',
    buttons: [
      {
        id: 'support',
        title: 'Техническая поддержка',
        subCaption: 'Ответим на ваши вопросы',
        iconName: 'IconMessage',
      },
      {id: 'policy', title: 'Политика конфиденциальности', iconName: 'IconLockOffLock'},
      {id: 'appInformation', title: 'О приложении', iconName: 'IconInformationInfoRound'},
    ],
  },
] as const;

/** Leaves out what is switched off, and a section of which nothing is left. */
export const getSettingsButtons = (isOn: Partial<Record<SettingsButton['id'], boolean>>): SettingsSection[] =>
  settingButtonsConfig
    .map(({title, buttons}) => ({title, buttons: buttons.filter(({id}) => isOn[id] !== false)}))
    .filter(({buttons}) => buttons.length > 0);
