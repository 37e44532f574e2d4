export type AirCleanerStatus =
  'NOT_AVAILABLE' | 'NOT_READY' | 'READY' | 'DELAYED_START' | 'DELAY_STOP' | 'ON';

/** What stands under the air cleaner's name. */
export const statusHeaderTextMap: Record<AirCleanerStatus, string> = {
  NOT_AVAILABLE: 'Устройство недоступно',
  NOT_READY: 'Не готов к работе',
  READY: 'Готов к работе',
  DELAYED_START: 'Отложенный старт',
  DELAY_STOP: 'Очищает',
  ON: 'Очищает',
};

/** The air's quality in a word. */
export const statusTextMap: Partial<Record<string, string>> = {
  great: 'Отличное',
  medium: 'Хорошо',
  severe: 'Плохо',
};
