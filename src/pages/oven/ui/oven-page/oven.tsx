/*
 * Puts the oven's state together into one cooking page: a status ring, the current program and a
 * sheet with settings. It keeps no state and passes most props on to the shared page and to the
 * oven's own parts. What it adds is derived from status: the look of the ring, what is disabled
 * and which duration the program shows.
 */
import type {OvenStatus} from '@/entities/oven';
import {joinTime} from '@/shared/lib/time';
import type {CookingStatusProps} from '@/shared/ui/organisms/cooking-status';
import {CookingPage, type CookingPageProps, CookingSheet} from '@/widgets/cooking-page';
import {OvenProgram, type OvenProgramProps} from '../oven-program';
import {OvenSettings, type OvenSettingsProps} from '../oven-settings';

/**
 * Both disabled flags are left out because Oven works them out from status, and a caller must not
 * pass them.
 */
export type OvenProps = Pick<
  CookingPageProps,
  'isLoading' | 'isStarting' | 'onProgramStart' | 'onProgramStop' | 'onTimerPress' | 'onReconnect'
> &
  Omit<OvenProgramProps, 'disabled'> &
  Omit<OvenSettingsProps, 'disabled'> & {
    /** Left of a program, or of keeping warm. */
    timeHours: number;
    timeMinutes: number;
    /** Until a delayed start. */
    delayedHours: number;
    delayedMinutes: number;
    isOvenRecipesAvailable: boolean;
    onRecipesPress: () => void;
  };

export const Oven = ({isOvenRecipesAvailable, onRecipesPress, ...props}: OvenProps) => {
  const {status, currentProgram, programDuration, timeHours, timeMinutes} = props;
  const {delayedHours, delayedMinutes, temperature} = props;
  // While the food is kept warm the program is locked and shows the time left, not its set
  // duration. With 0:20 left of keeping warm after a 1:30 program it shows 0:20.
  const isKeptWarm = status === 'HEATING';
  return (
    <CookingPage
      {...props}
      hasProgram={currentProgram !== undefined}
      canBeDelayed={!currentProgram?.unavailableDelayedStart}
      ring={{
        ...rings[status],
        ...{timeHours, timeMinutes, delayedHours, delayedMinutes, temperature},
        cookingTime: joinTime(programDuration),
      }}
      sheet={
        <CookingSheet isCookbookAvailable={isOvenRecipesAvailable} onRecipesPress={onRecipesPress}>
          <OvenSettings {...props} disabled={status === 'NOT_AVAILABLE'} />
        </CookingSheet>
      }
    >
      <OvenProgram
        {...props}
        disabled={isKeptWarm}
        programDuration={isKeptWarm ? {hours: timeHours, minutes: timeMinutes} : programDuration}
      />
    </CookingPage>
  );
};

/**
 * Typed as a Record over OvenStatus, so a new status does not compile until it has an entry here.
 * The times and the temperature are not part of it and are added at each render.
 */
const rings: Record<OvenStatus, CookingStatusProps> = {
  NOT_AVAILABLE: {status: 'disabled', statusText: 'Духовой шкаф\nне подключён'},
  READY: {status: 'fill', statusText: 'Готов к работе'},
  DELAYED_START: {status: 'loaderTimer', statusText: 'Запустится через'},
  HEAT_TO_TEMP: {status: 'loader', statusText: 'Разогревается'},
  ON: {status: 'fillTimer', statusText: 'Осталось'},
  HEATING: {status: 'loader', statusText: 'Подогрев включён', loaderText: 'Готово'},
};
