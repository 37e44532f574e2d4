/*
 * Turns the state of a multi-baker into the props of the shared cooking page. The status picks the
 * ring's look and text from one table and the timer button's content from another, and it also
 * decides whether the program can be changed. Nothing is stored here: times, program and status
 * come in as props, and presses go straight out to the callbacks.
 */
import type {MultiBakerStatus} from '@/entities/multi-baker';
import {getTimeItem} from '@/shared/lib/picker-lists';
import {joinTime} from '@/shared/lib/time';
import type {CookingStatusProps} from '@/shared/ui/organisms/cooking-status';
import {CookingPage, type CookingPageProps, CookingSheet} from '@/widgets/cooking-page';
import {MultiBakerProgram, type MultiBakerProgramProps} from '../multi-baker-program';

/**
 * disabled is left out because the page works it out itself from isStarting and status.
 */
export type MultiBakerProps = Pick<
  CookingPageProps,
  'isLoading' | 'isStarting' | 'onProgramStart' | 'onProgramStop' | 'onTimerPress' | 'onReconnect'
> &
  Omit<MultiBakerProgramProps, 'disabled'> & {
    status: MultiBakerStatus;
    /** Left of a program. */
    timeHours: number;
    timeMinutes: number;
    timeSeconds: number;
    /** Until what comes next. */
    delayedHours: number;
    delayedMinutes: number;
    delayedSeconds: number;
    /** In minutes: the next start will wait so long. */
    nextDelay?: number;
    isMultiBakerRecipesAvailable: boolean;
    /** The dough is in. */
    onResume: () => void;
    onRecipesPress: () => void;
  };

/**
 * The two recipe props are taken out, as only the sheet uses them; the rest stays together to be
 * spread further down.
 */
export const MultiBaker = ({isMultiBakerRecipesAvailable, onRecipesPress, ...props}: MultiBakerProps) => {
  const {status, isStarting, currentProgram, programDuration, nextDelay, onResume} = props;
  const {timeHours, timeMinutes, timeSeconds, delayedHours, delayedMinutes, delayedSeconds} = props;
  // Statuses missing here give undefined. In READY a nextDelay of 0 counts as no delay and gives
  // no description. In ON the button resumes the program, and isDisabled is false outright so that
  // a program without a delayed start can go on too.
  const timers: Partial<Record<MultiBakerStatus, CookingPageProps['timer']>> = {
    READY: nextDelay ? {description: `Запустится через ${getTimeItem(0, nextDelay).label}`} : undefined,
    ON: {
      title: 'Продолжить',
      description: 'Нажмите для начала готовки',
      icon: 'IconArrowRightOn',
      variant: 'primary',
      isDisabled: false,
      onPress: onResume,
    },
  };
  // What follows {...props} wins over it. An unknown program gives hasProgram false but
  // canBeDelayed true, since only a preset can forbid the delay. The program can be changed only
  // in READY, and not while a start is under way.
  return (
    <CookingPage
      {...props}
      hasProgram={currentProgram !== undefined}
      canBeDelayed={!currentProgram?.unavailableDelayedStart}
      timer={timers[status]}
      ring={{
        ...rings[status],
        ...{timeHours, timeMinutes, timeSeconds, delayedHours, delayedMinutes, delayedSeconds},
        cookingTime: joinTime({...programDuration, seconds: 0}),
        isResolutionSeconds: true,
      }}
      sheet={
        <CookingSheet isCookbookAvailable={isMultiBakerRecipesAvailable} onRecipesPress={onRecipesPress} />
      }
    >
      <MultiBakerProgram {...props} disabled={isStarting || status !== 'READY'} />
    </CookingPage>
  );
};

/**
 * A full Record, so a new status doesn't compile until it has an entry. The page adds the times to
 * every entry, also to those without a timer in their status. The text for ON names the button
 * that timers defines for it, so the two should change together.
 */
const rings: Record<MultiBakerStatus, CookingStatusProps> = {
  NOT_AVAILABLE: {status: 'disabled', statusText: 'Мультипекарь\nне подключён'},
  READY: {status: 'fill', statusText: 'Готов к работе'},
  DELAYED_START: {status: 'loaderTimer', statusText: 'Запустится через'},
  HEAT_TO_TEMP: {status: 'loaderTimer', statusText: 'Разогревается'},
  ON: {status: 'loaderTimer', statusText: 'Положите ингредиенты и\nнажмите продолжить'},
  HEATING: {status: 'fillTimer', statusText: 'Готовка'},
  AUTOHEAT: {status: 'loader', statusText: 'Автоподогрев'},
};
