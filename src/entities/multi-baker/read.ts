/*
 * Turns one reading into the next page state and, when a run has just ended, the preset's name to
 * report. The code of the state gives a status, which decides whether the reading's times and
 * plate settings count; `isRunSeen` carries the run over to later readings.
 */
import {followRun, nameOfCode, readNumbers} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import type {MultiBaker, MultiBakerOutcome, MultiBakerTraits} from './multi-baker';
import {getPageStatusByMultiBakerState} from './states';

/** What a reading makes of a multi-baker. */
export const takeReading = (
  multiBaker: MultiBaker,
  reading: Partial<Reply>,
  {multiBakerStateMap, carrier, currentPreset, currentProgram}: MultiBakerTraits,
): MultiBakerOutcome => {
  const state = nameOfCode(multiBakerStateMap, getPropNumber(reading, 'state'));
  const status = getPageStatusByMultiBakerState(state);
  // A gateway does not tell how it keeps warm.
  const isSilent = status === 'AUTOHEAT' && carrier === 'gateway';
  const isRunning = status !== 'NOT_AVAILABLE' && status !== 'READY' && !isSilent;
  // Stands in for a flag that the reading lacks: the last running value, or the chosen program's
  // when nothing ran before.
  const before = multiBaker.running ?? currentProgram;
  // WAIT_START is not an end, though its status is READY too.
  const {isRunSeen, hasEnded} = followRun(multiBaker.isRunSeen, {
    isRunning: status === 'HEATING',
    isOver: (status === 'AUTOHEAT' || state === 'STANDBY') && currentPreset !== undefined,
  });
  return {
    state: {
      ...multiBaker,
      ...(isRunning && readNumbers(multiBaker, reading, remainingTime)),
      running: isRunning
        ? {
            isAutoHeating: getPropBoolean(reading, 'isAutoHeating', before.isAutoHeating),
            isPreHeat: !getPropBoolean(reading, 'isPreHeat', !before.isPreHeat),
          }
        : null,
      status,
      isLoading: false,
      isRunSeen,
    },
    finished: hasEnded ? currentPreset?.presetNameId : undefined,
  };
};

const remainingTime = ['remainingTimeHours', 'remainingTimeMinutes', 'remainingTimeSeconds'] as const;
