/**
 * The timers that the Tuya platform runs for an appliance: at a time of day, on some weekdays, it sets some data points.
 *
 *     const {data: timers, isLoading, refetch} = useScheduleList({deviceId: tuyaDeviceId, onError});
 *     const {send: toggle} = useScheduleToggle();
 *     toggle(changeTimer(tuyaDeviceId, timer.id, 'CLOSE')); // shows at once, and goes back if it is refused
 *
 *     const {send: create} = useScheduleCreate({onSuccess: tellCreated, onError: tellNotCreated});
 *     const dps = utils.mapScheduleFormToDPPayload({switch: true}); // of the family's hook
 *     create(buildTimer({deviceId: tuyaDeviceId, time, loops: repeat.value, chosenDays, dps}), back);
 *
 * What creates, removes or switches a timer takes care of the list itself. Nothing here tells of a failure: the page does.
 *
 * `loops` is a sign for each weekday, Sunday first; people read and choose them Monday first (`toMondayFirst`,
 * `toSundayFirst`). The page that chooses days leaves them in `deviceScheduleModel` for the form that opened it, which
 * empties it when it closes.
 */
export {
  DUST_COLLECTION_RANGE,
  daySelectInitialValue,
  mapRanges,
  SCHEDULE_LOOPS_RANGE,
  WEEK_DAYS,
} from './choices';
export {deviceScheduleModel} from './chosen-days';
export {mapLoopsToLocale, toMondayFirst, toSundayFirst} from './loops';
export {
  useScheduleCreate,
  useScheduleList,
  useScheduleRemove,
  useScheduleReplace,
  useScheduleToggle,
  VACUUM_QUERY_KEYS,
} from './requests';
export {buildTimer, changeTimer} from './timer';
