import {useEffect} from 'react';
import {
  buildTimer,
  DUST_COLLECTION_RANGE,
  deviceScheduleModel,
  mapRanges,
  SCHEDULE_LOOPS_RANGE,
} from '@/entities/device-schedule';
import {useVacuumCleaner} from '@/entities/vacuum-cleaner';
import type {DeviceScheduleFormValues} from '@/pages/device-schedule-form';
import type {TuyaTimer} from '@/shared/platform/tuya';

/** Between the form of a scenario and the timer that has the vacuum clean. */
export const useCleaningTimer = (deviceId: string) => {
  const {isLoading, ranges, utils} = useVacuumCleaner({tuyaDeviceId: deviceId});
  const chosenDays = deviceScheduleModel.useDeviceSchedule();
  useEffect(() => () => void deviceScheduleModel.resetSchedule(), []);
  const choices = {
    loopsRange: mapRanges(SCHEDULE_LOOPS_RANGE),
    suctionRange: mapRanges(ranges?.suction ?? []),
    dustCollectionRange: mapRanges(DUST_COLLECTION_RANGE),
    cisternRange: mapRanges(ranges?.cistern ?? []),
  };
  return {
    /** The form starts with what can be chosen: it has to wait for that. */
    isAwaited: isLoading,
    choices,
    toTimer: ({time, loops, suction, cistern, dustCollection}: DeviceScheduleFormValues) =>
      buildTimer({
        deviceId,
        time,
        loops: loops.value,
        chosenDays,
        dps: utils.mapScheduleFormToDPPayload({
          pause: false,
          switch_go: true,
          suction: suction.value,
          cistern: cistern.value,
          dust_collection_num: dustCollection.value,
        }),
      }),
    /** A timer on days of its own leaves the choice to the page of days. */
    toForm: ({time, loops, dps}: Pick<TuyaTimer, 'time' | 'loops' | 'dps'>) => {
      const set = utils.mapScheduleDPPayloadToForm(dps);
      const [hours = 0, minutes = 0] = time.split(':').map(part => Number(part) || 0);
      return {
        time: new Date(2000, 0, 1, hours, minutes), // today's clocks may skip it
        loops: choices.loopsRange.find(({value}) => value && value === loops) ?? choices.loopsRange.at(-1),
        suction: choices.suctionRange.find(({value}) => value === set?.suction),
        dustCollection: choices.dustCollectionRange.find(({value}) => value === set?.dust_collection_num),
        cistern: choices.cisternRange.find(({value}) => value === set?.cistern),
      };
    },
  };
};
