/*
 * Gives the steps for connecting an appliance one shape, whether they come from the catalogue or
 * are the fixed texts kept here.
 */
import type {CatalogueDevice} from '@/shared/api';
import type {IconName} from '@/shared/ui/icons';

/** One step on the way to a connected appliance. */
export type InstructionStep = {
  id: string;
  title: string;
  description: string;
  /**
   * Null for the catalogue's steps, which bring a picture's address in iconUrl instead.
   */
  iconName: IconName | null;
  iconUrl?: string;
};

export const INSTRUCTION_NOT_FOUND: InstructionStep[] = [
  {
    id: '0',
    iconName: null,
    title: 'Что-то пошло не так',
    description: 'Инструкция для подключения не найдена. Попробуйте перезапустить приложение.',
  },
];

/** Before an appliance of the Tuya platform is paired through its own access point. */
export const DEFAULT_TUYA_INSTRUCTION: InstructionStep[] = [
  {
    id: '0',
    iconName: null,
    title: 'Шаг 1',
    description: 'Нажмите на кнопку «К настройкам Wi-Fi», чтобы перейти на страницу системных настроек.',
  },
  {
    id: '1',
    iconName: null,
    title: 'Шаг 2',
    description:
      'Установите соединение с сетью WiFi под названием «SmartLife-XXXX» или «SL-XXXX» и вернитесь в приложение Corvane.',
  },
];

/**
 * A missing list and an empty one both end in INSTRUCTION_NOT_FOUND, so there is at least one step
 * to show. That array is handed out itself, not a copy: a caller that changed it would change it
 * for everyone.
 */
export const mapInstructions = (steps: CatalogueDevice['instruction']): InstructionStep[] =>
  steps?.length
    ? steps.map(({id, title, imageUrl, text}) => ({
        id,
        title,
        iconUrl: imageUrl,
        iconName: null,
        description: text,
      }))
    : INSTRUCTION_NOT_FOUND;
