/*
 * Offers the commands that fit the robot's state in a sheet at the bottom. The state picks a row
 * from a table, and a press only calls the handler given for it; nothing here changes the state.
 */
import {Typography} from '@/shared/ui/atoms';
import {type DeviceButtonProps, DeviceButtonRow} from '@/shared/ui/molecules';
import {BottomSheetTemplate} from '@/shared/ui/templates';

/**
 * The last member of the state union admits any string, while editors still suggest the four known
 * names.
 */
export type VacuumCleanerButtonsProps = {
  /** Any other state has no buttons. */
  state: 'READY' | 'INPROGRESS' | 'PAUSED' | 'NOT_AVAILABLE' | (string & {});
  onAutomaticCleanningPress: () => void;
  onCleanningSettingsPress: () => void;
  onPausePress: () => void;
  onResumePress: () => void;
  onTurnOffPress: () => void;
};

/** What can be done now. The buttons change once the robot says that it has obeyed. */
export const VacuumCleanerButtons = ({state, ...on}: VacuumCleanerButtonsProps) => {
  // Shared by the running and the paused state, which differ only in their first button.
  const turnOff: DeviceButtonProps = {
    title: 'Выключить',
    icon: 'IconLightningOffOn',
    variant: 'additional',
    isStop: true,
    onPress: on.onTurnOffPress,
  };
  // NOT_AVAILABLE has no entry: its lookup falls back to an empty row, under the text that says
  // so.
  const buttons: Record<string, DeviceButtonProps[]> = {
    READY: [
      {
        title: 'Автоматическая уборка',
        icon: 'IconPowerOn',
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
      {title: 'Пауза', icon: 'IconClockFullsize', variant: 'secondary', onPress: on.onPausePress},
      turnOff,
    ],
    PAUSED: [
      {title: 'Продолжить', icon: 'IconPowerOn', variant: 'secondary', onPress: on.onResumePress},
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
