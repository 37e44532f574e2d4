import type {AirCleanerStatus} from '@/entities/air-cleaner';
import {type DeviceButtonProps, DeviceButtonRow} from '@/shared/ui/molecules';

export type ActionsProps = {
  status: AirCleanerStatus;
  /** False for a while after each press on the power button. */
  hasCurrentProgram: boolean;
  onTurnOnPress: () => void;
  onTurnOffPress: () => void;
  onDelayPress: () => void;
  onStopTimerPress: () => void;
};

export const Actions = ({status, hasCurrentProgram, ...actions}: ActionsProps) => {
  const isReady = status === 'READY';
  const isLocked = !hasCurrentProgram;
  const {power, timer} = looks[status];
  const faded = isReady && isLocked && ({variant: 'quaternary'} as const);
  return (
    <DeviceButtonRow
      sx={{mx: 12, mb: 12}}
      buttons={[
        {
          ...power,
          ...faded,
          icon: 'IconLightningOffOn',
          isDisabled: isLocked || status === 'NOT_AVAILABLE',
          onPress: isReady ? actions.onTurnOnPress : actions.onTurnOffPress,
        },
        {
          ...timer,
          ...faded,
          icon: 'IconTimespendForth',
          isDisabled: status === 'NOT_AVAILABLE',
          onPress: isReady ? actions.onDelayPress : actions.onStopTimerPress,
        },
      ]}
    />
  );
};

const start = {title: 'Включить', description: 'Нажмите, чтобы запустить программу'};
const stop = {title: 'Выключить', description: 'Нажмите, чтобы остановить программу', isStop: true};
const delay = {title: 'Отсрочка старта', description: 'Отложенный запуск по времени'};
const stopTimer = {title: 'Таймер отключения', description: 'Выключить по таймеру'};

type Look = Pick<DeviceButtonProps, 'title' | 'description' | 'variant' | 'isStop'>;

const looks: Record<AirCleanerStatus, {power: Look; timer: Look}> = {
  NOT_AVAILABLE: {power: {...start, variant: 'quaternary'}, timer: {...delay, variant: 'quaternary'}},
  NOT_READY: {power: {...start, variant: 'quaternary'}, timer: {...delay, variant: 'quaternary'}},
  READY: {power: {...start, variant: 'primary'}, timer: {...delay, variant: 'tertiary'}},
  DELAYED_START: {power: {...stop, variant: 'additional'}, timer: {...delay, variant: 'additional'}},
  DELAY_STOP: {power: {...stop, variant: 'additional'}, timer: {...stopTimer, variant: 'additional'}},
  ON: {power: {...stop, variant: 'additional'}, timer: {...stopTimer, variant: 'tertiary'}},
};
