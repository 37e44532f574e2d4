/*
 * Builds the main multicooker page by turning the appliance's status and program into props for
 * the shared cooking page. From the status it derives the look of the ring, whether the timer and
 * the program card can be used, and whether the sheet's controls are enabled. It keeps no state;
 * presses go straight to the callbacks in the props.
 */
import {
  getMultiCookerStatusTextBySeries,
  type MultiCookerPreset,
  type MultiCookerSeries,
  type MultiCookerStatus,
  WORKING_STATUSES,
} from '@/entities/multi-cooker';
import {joinTime} from '@/shared/lib/time';
import type {CookingStatusProps} from '@/shared/ui/organisms/cooking-status';
import {CookingPage, type CookingPageProps} from '@/widgets/cooking-page';
import {MultiCookerProgram} from '../multi-cooker-program';
import {MultiCookerSheet, type MultiCookerSheetProps} from '../multi-cooker-sheet';

type Time = {hours: number; minutes: number};

/**
 * isReachable is left out because the page works it out from the status.
 */
export type MultiCookerProps = Omit<MultiCookerSheetProps, 'isReachable'> &
  Pick<
    CookingPageProps,
    'isStarting' | 'onProgramStart' | 'onProgramStop' | 'onTimerPress' | 'onReconnect'
  > & {
    status: MultiCookerStatus;
    series: MultiCookerSeries | null;
    isLoading: boolean;
    /** What is left of the program. */
    timeHours: number;
    timeMinutes: number;
    delayedHours: number;
    delayedMinutes: number;
    /**
     * Goes to the ring and also to the program card, which shows it while the status is 'HEATING'.
     */
    temperature: number;
    currentProgram?: MultiCookerPreset;
    /** Of the whole program. */
    programDuration: Time;
    /** A program that runs can be changed. */
    isChangingWorkingProgramAvailable: boolean;
    onSelectProgramPress: () => void;
  };

export const MultiCooker = (props: MultiCookerProps) => {
  const {status, currentProgram, programDuration, delayedHours, delayedMinutes, temperature} = props;
  // A delayed start with 0 hours and 0 minutes left does not count here, so by itself it does not
  // lock the program card.
  const hasDelayedStart = status === 'DELAYED_START' && (delayedHours !== 0 || delayedMinutes !== 0);
  const isWorking = WORKING_STATUSES.includes(status);
  // False without a program as well, since there is nothing to delay.
  const canBeDelayed = currentProgram !== undefined && !currentProgram.unavailableDelayedStart;
  // The timer needs both the 'READY' status and a program that allows a delay; otherwise the page
  // gets the text saying it is unavailable.
  const isTimerDisabled = status !== 'READY' || !canBeDelayed;
  return (
    <CookingPage
      {...props}
      hasProgram={currentProgram !== undefined}
      canBeDelayed={canBeDelayed}
      timer={isTimerDisabled ? {description: 'Недоступна в выбранной программе'} : undefined}
      ring={{
        ...rings[status],
        statusText: getMultiCookerStatusTextBySeries(status, props.series),
        cookingTime: joinTime(programDuration),
        timeHours: props.timeHours,
        timeMinutes: props.timeMinutes,
        delayedHours,
        delayedMinutes,
        temperature,
      }}
      sheet={<MultiCookerSheet {...props} isReachable={status !== 'NOT_AVAILABLE'} />}
    >
      <MultiCookerProgram
        {...{status, currentProgram, programDuration, temperature}}
        disabled={
          status === 'HEATING' || hasDelayedStart || (isWorking && !props.isChangingWorkingProgramAvailable)
        }
        onSelectProgramPress={props.onSelectProgramPress}
      />
    </CookingPage>
  );
};

/**
 * The Record type makes the compiler ask for an entry for each status, so a new one cannot be left
 * without a ring. The page adds texts, times and temperature on top of these.
 */
const rings: Record<MultiCookerStatus, CookingStatusProps> = {
  NOT_AVAILABLE: {status: 'disabled'},
  UNKNOWN: {status: 'disabled'},
  READY: {status: 'fill'},
  DELAYED_START: {status: 'loaderTimer'},
  ON: {status: 'fillTimer'},
  HEAT_TO_BOIL: {status: 'loader', loaderText: 'Нагревается'},
  WAIT_PRODUCT: {status: 'loader'},
  HEATING: {status: 'loader', loaderText: 'Готово'},
};
