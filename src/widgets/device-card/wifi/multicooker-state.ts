/*
 * Folds a reading of a multicooker into what its card shows, with the state before at hand so that
 * equal content keeps the old object.
 */
import {replaceEqualDeep} from '@tanstack/react-query';
import {statusHeaderMap, wiFiStatusMap} from '@/entities/multicooker';
import type {WiFiMultiCookerState} from '@/shared/api';
import {getPropNumber} from '@/shared/lib/props';

type MulticookerState = {
  status: string;
  /** Whole minutes. */
  remainTime: number;
  isCooking: boolean;
};

export const initialMulticooker: MulticookerState = {status: '', remainTime: 0, isCooking: false};

/** What the card shows after a reading; null is one that failed. */
export const showMulticooker = (
  multicooker: MulticookerState,
  reading: WiFiMultiCookerState | null,
): MulticookerState => {
  // A reading without `workMode` counts as IDLE. A mode that the map lacks gives undefined, which
  // ends below as an empty text and not cooking.
  const status = reading ? wiFiStatusMap[reading.workMode ?? 'IDLE'] : 'NOT_AVAILABLE';
  return replaceEqualDeep(multicooker, {
    status: statusHeaderMap[status] ?? '',
    remainTime: getPropNumber(reading, 'remainTime', 0),
    isCooking: status === 'ON',
  });
};
