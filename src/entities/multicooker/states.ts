import type {MulticookerWorkMode} from '@/shared/api';

export type MulticookerStatus =
  'NOT_AVAILABLE' | 'READY' | 'DELAYED_START' | 'ON' | 'HEAT_TO_BOIL' | 'WAIT_PRODUCT' | 'HEATING';

/** What stands under the multicooker's name. */
export const statusHeaderMap: Record<MulticookerStatus, string> = {
  NOT_AVAILABLE: 'Выключено',
  READY: 'Готова к работе',
  DELAYED_START: 'Отложенный старт',
  ON: 'Готовит',
  HEAT_TO_BOIL: 'Нагревается',
  WAIT_PRODUCT: 'Ожидает',
  HEATING: 'Подогревает',
};

/** The work modes of a multicooker that the cloud commands. */
export const wiFiStatusMap: Record<MulticookerWorkMode, MulticookerStatus> = {
  IDLE: 'READY',
  SELECTING: 'READY',
  DELAYED: 'DELAYED_START',
  COOKING: 'ON',
  WARMING: 'HEATING',
};
