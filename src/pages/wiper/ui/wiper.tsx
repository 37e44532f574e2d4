/*
 * Draws the control page of a window cleaner from its status and the program at work. The page
 * keeps no state of its own: presses go out through the callbacks, and the picture changes once
 * new props arrive. The joystick and the two side buttons share one list of statuses that disable
 * them, while the main button looks up its text and action by status.
 */
import {isManualWiperDirection, type WiperPageStatus} from '@/entities/wiper';
import type {WiperProgram} from '@/shared/ble/gatt';
import {BaseCard, Box} from '@/shared/ui/atoms';
import {DeviceButton, type DeviceButtonProps, DeviceButtonRow, TextItem} from '@/shared/ui/molecules';
import {Joystick} from '@/shared/ui/organisms/joystick';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {ControlPageSkeleton} from '@/widgets/control-page-skeleton';

export type WiperProps = {
  status: WiperPageStatus;
  /** The program at work. */
  direction: WiperProgram;
  isLoading: boolean;
  onChangeDirection: (program: WiperProgram) => void;
  onProgramStop: () => void;
  onReconnect: () => void;
};

export const Wiper = ({isLoading, ...props}: WiperProps) => {
  const {status, direction, onChangeDirection} = props;
  if (isLoading) return <ControlPageSkeleton />;
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box p={12} style={{gap: 12}}>
        <BaseCard p={12}>
          <Joystick
            disabled={unavailableStatuses.includes(status)}
            direction={isManualWiperDirection(direction) ? direction : undefined}
            onChangeDirection={onChangeDirection}
          />
        </BaseCard>
        <MainButton {...props} />
      </Box>
      <BottomSheetTemplate>
        <TextItem
          variant="header"
          title={status === 'READY' ? 'Дополнительные режимы работы' : 'Режим работы'}
          subCaption="Выберите направление для мойщика окон"
          sx={{px: 0}}
        />
        <DeviceButtonRow sx={{mt: '8px'}} buttons={sides.map(side => sideButton(side, props))} />
      </BottomSheetTemplate>
    </PageTemplate>
  );
};

/**
 * READY and ON are left out, as a program can be chosen in both. The compiler does not ask for a
 * new status to be sorted in here, unlike in the record of `MainButton`.
 */
const unavailableStatuses: WiperPageStatus[] = ['NOT_AVAILABLE', 'POWER_LOSS', 'NO_SURFACE'];

type ButtonsProps = Omit<WiperProps, 'isLoading'>;

const MainButton = ({status, onChangeDirection, onProgramStop, onReconnect}: ButtonsProps) => {
  const start: DeviceButtonProps = {
    title: 'Автоматическая программа',
    description: 'Мойщик начнёт программу сверху',
  };
  // The record needs an entry for each status, so a status added to the type will not compile
  // until it has a button. POWER_LOSS and NO_SURFACE keep the start texts but are disabled and
  // have no `onPress`; NOT_AVAILABLE stays pressable, since its button is the way to reconnect.
  const buttons: Record<WiperPageStatus, DeviceButtonProps> = {
    NOT_AVAILABLE: {
      title: 'Переподключиться',
      description: 'Возобновить соединение с устройством',
      onPress: onReconnect,
    },
    READY: {...start, onPress: () => onChangeDirection('AUTO_TOP_LTR')},
    POWER_LOSS: {...start, isDisabled: true},
    NO_SURFACE: {...start, isDisabled: true},
    ON: {
      variant: 'additional',
      title: 'Выключить',
      description: 'Нажмите, чтобы остановить устройство',
      isStop: true,
      onPress: onProgramStop,
    },
  };
  return <DeviceButton icon="IconLightningOffOn" {...buttons[status]} />;
};

/**
 * `as const` keeps the programs and icons as literal types, which the button props and
 * `onChangeDirection` need. `place` ends the description sentence in `sideButton`.
 */
const sides = [
  {program: 'AUTO_DOWN_LTR', title: 'Слева направо', icon: 'IconCleanerWayLeft', place: 'слева'},
  {program: 'AUTO_DOWN_RTL', title: 'Справа налево', icon: 'IconCleanerWayRight', place: 'справа'},
] as const;

const sideButton = (
  {program, title, icon, place}: (typeof sides)[number],
  {status, direction, onChangeDirection}: ButtonsProps,
): DeviceButtonProps => {
  const isDisabled = unavailableStatuses.includes(status);
  // A matching `direction` counts only while the status is ON. With ON and `AUTO_DOWN_LTR` the
  // first button is 'additional' and the second 'secondary'; with READY both are 'secondary',
  // whatever the direction.
  const isAtWork = status === 'ON' && direction === program;
  return {
    variant: isDisabled ? 'quaternary' : isAtWork ? 'additional' : 'secondary',
    icon,
    title,
    description:
      status === 'READY' ? `Мойщик начнёт программу ${place}` : `Мойщик должен находиться ${place}`,
    isDisabled,
    onPress: () => onChangeDirection(program),
  };
};
