export type CoffeeMakerStatus = 'NOT_AVAILABLE' | 'READY' | 'DELAYED_START' | 'ON';

/** What stands under the coffee maker's name. */
export const statusHeaderMap: Record<CoffeeMakerStatus, string> = {
  NOT_AVAILABLE: 'Недоступна',
  READY: 'Готова к работе',
  DELAYED_START: 'Работает',
  ON: 'Работает',
};
