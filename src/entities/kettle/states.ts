export type KettleStatus = 'NOT_AVAILABLE' | 'READY' | 'ON' | 'NOT_BASE';

/** What stands under the kettle's name. */
export const statusHeaderMap: Record<KettleStatus, string> = {
  NOT_AVAILABLE: 'Недоступен',
  READY: 'Готов к работе',
  ON: 'Нагревает',
  NOT_BASE: 'Снят с подставки',
};

/** The states of a kettle that the cloud commands. */
export const WI_FI_KETTLE_STATE = {IDLE: 0, BOIL: 1, HEAT: 2, BOIL_AND_HEAT: 3} as const;
