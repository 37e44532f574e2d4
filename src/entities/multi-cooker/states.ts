/*
 * Brings two sets of codes, the cooker's own states and the cloud's work modes, to one set of
 * statuses, and gives each status its texts. The text in the ring depends on the series as well.
 */
import type {MulticookerWorkMode} from '@/shared/api';
import type {MultiCookerState} from './codes';
import {factsOf, type MultiCookerSeries} from './series';

export type MultiCookerStatus =
  | 'NOT_AVAILABLE'
  /** The cloud names a mode that came after this version of the app. */
  | 'UNKNOWN'
  | 'READY'
  | 'DELAYED_START'
  | 'ON'
  | 'HEAT_TO_BOIL'
  | 'WAIT_PRODUCT'
  | 'HEATING';

/** What stands under the multicooker's name. */
export const statusHeaderMap: Record<MultiCookerStatus, string> = {
  NOT_AVAILABLE: 'Выключено',
  UNKNOWN: '',
  READY: 'Готова к работе',
  DELAYED_START: 'Отложенный старт',
  ON: 'Готовит',
  HEAT_TO_BOIL: 'Нагревается',
  WAIT_PRODUCT: 'Ожидает',
  HEATING: 'Подогревает',
};

/**
 * The text for DELAYED_START suits a delay that runs to the start;
 * getMultiCookerStatusTextBySeries replaces it where the delay runs to the end.
 */
const statusTextMap: Record<MultiCookerStatus, string> = {
  NOT_AVAILABLE: 'Мультиварка\nне подключена',
  UNKNOWN: '',
  READY: 'Готова к работе',
  DELAYED_START: 'Запустится через',
  ON: 'Осталось',
  HEAT_TO_BOIL: 'Скоро начнёт готовить',
  WAIT_PRODUCT: 'Загрузите продукты',
  HEATING: 'Подогрев включён',
};

/** What stands in the ring. */
export const getMultiCookerStatusTextBySeries = (
  status: MultiCookerStatus,
  series: MultiCookerSeries | null = null,
) =>
  status === 'DELAYED_START' && factsOf(series).countsDelayToEnd ? 'Завершится через' : statusTextMap[status];

/**
 * In these statuses the reducer ignores a start. DELAYED_START is left out, so a start during a
 * delay is still sent.
 */
export const WORKING_STATUSES: MultiCookerStatus[] = ['ON', 'HEAT_TO_BOIL', 'WAIT_PRODUCT', 'HEATING'];

/**
 * Several states share a status, so it does not lead back to one state: ERROR and OFF both read as
 * NOT_AVAILABLE.
 */
export const bleStatusMap: Record<MultiCookerState, MultiCookerStatus> = {
  STANDBY: 'READY',
  WAIT_START: 'READY',
  DELAYED_START: 'DELAYED_START',
  HEAT_TO_BOIL: 'HEAT_TO_BOIL',
  WAIT_PRODUCT: 'WAIT_PRODUCT',
  EXECUTE: 'ON',
  HEAT: 'HEATING',
  ERROR: 'NOT_AVAILABLE',
  WAIT_CONFORMATION_CONTINUE: 'READY',
  STOP_AFTER_POWER_LOSS: 'READY',
  OFF: 'NOT_AVAILABLE',
};

/** The work modes of a multicooker that the cloud commands. */
export const wiFiStatusMap: Record<MulticookerWorkMode, MultiCookerStatus> = {
  IDLE: 'READY',
  SELECTING: 'READY',
  DELAYED: 'DELAYED_START',
  COOKING: 'ON',
  WARMING: 'HEATING',
};
