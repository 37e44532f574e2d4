import {getTimeList} from '@/shared/lib/picker-lists';
import type {TimeRange} from '../presets';

/** The times of all ranges. One that begins where the last has ended does not repeat that time. */
export const createTimePickerItems = (ranges: TimeRange[]) =>
  ranges.flatMap(({from, step, to}, index) =>
    getTimeList({
      startHour: 0,
      startMinute: from,
      endHour: 0,
      endMinute: to,
      stepMinutes: step,
      strictStart: index === 0,
    }),
  );
