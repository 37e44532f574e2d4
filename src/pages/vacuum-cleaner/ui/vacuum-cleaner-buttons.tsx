import {Typography} from '@/shared/ui/atoms';
import {type DeviceButtonProps, DeviceButtonRow} from '@/shared/ui/molecules';
import {BottomSheetTemplate} from '@/shared/ui/templates';

export type VacuumCleanerButtonsProps = {
  /** Any other state has no buttons. */
  state: 'READY' | 'INPROGRESS' | 'PAUSED' | 'NOT_AVAILABLE' | (string & {});
  /** What was pressed, until the robot says that it has obeyed: that button rests. */
  awaited?: 'start' | 'pause' | 'resume' | 'stop';
  onAutomaticCleanningPress: () => void;
  onCleanningSettingsPress: () => void;
  onPausePress: () => void;
  onResumePress: () => void;
  onTurnOffPress: () => void;
};

/** What can be done now. The buttons change once the robot says that it has obeyed. */
export const VacuumCleanerButtons = ({state, awaited, ...on}: VacuumCleanerButtonsProps) => {
  const turnOff: DeviceButtonProps = {
    title: 'Выключить',
    icon: 'IconLightningOffOn',
    variant: 'additional',
    isDisabled: awaited === 'stop',
    onPress: on.onTurnOffPress,
  };
  const buttons: Record<string, DeviceButtonProps[]> = {
    READY: [
      {
        title: 'Автоматическая уборка',
        icon: 'IconPowerOn',
        isDisabled: awaited === 'start',
        onPress: on.onAutomaticCleanningPress,
      },
      {
        title: 'Настройка уборки',
        icon: 'IconDocument',
        variant: 'secondary',
        onPress: on.onCleanningSettingsPress,
      },
    ],
    INPROGRESS: [
      {
        title: 'Пауза',
        icon: 'IconClockFullsize',
        variant: 'secondary',
        isDisabled: awaited === 'pause',
        onPress: on.onPausePress,
      },
      turnOff,
    ],
    PAUSED: [
      {
        title: 'Продолжить',
        icon: 'IconPowerOn',
        variant: 'secondary',
        isDisabled: awaited === 'resume',
        onPress: on.onResumePress,
      },
      turnOff,
    ],
  };
  return (
    <BottomSheetTemplate>
      {state === 'NOT_AVAILABLE' && (
        <Typography variant="text2" textAlign="center" py={12}>
          Устройство недоступно
        </Typography>
      )}
      <DeviceButtonRow buttons={buttons[state] ?? []} />
    </BottomSheetTemplate>
  );
};
