/*
 * Chooses the buttons by power state: a single start button while off, a stop button and a stop
 * timer button while on. Of these, just the start button heeds disabled.
 */
import {DeviceButtonRow} from '@/shared/ui/molecules';

export type PowerRowProps = {
  isOn: boolean;
  /** Makes its button stand out. */
  hasStopTimer: boolean;
  disabled: boolean;
  onStartPress: () => void;
  onStopPress: () => void;
  onSchedulePress: () => void;
};

/**
 * The page may spread more props in than are needed here. They end up in actions, from which the
 * three press handlers alone are taken, so the others do not reach the row.
 */
export const PowerRow = ({isOn, hasStopTimer, disabled, ...actions}: PowerRowProps) => (
  <DeviceButtonRow
    sx={{mx: 12, mb: 12}}
    buttons={
      isOn
        ? [
            {
              title: 'Выключить',
              icon: 'IconLightningOffOn',
              variant: 'additional',
              isStop: true,
              onPress: actions.onStopPress,
            },
            {
              title: 'Таймер отключения',
              icon: 'IconClockFullsize',
              variant: hasStopTimer ? 'additional' : 'tertiary',
              onPress: actions.onSchedulePress,
            },
          ]
        : [
            {
              title: 'Включить',
              description: 'Нажмите,чтобы запустить программу',
              icon: 'IconPowerOn',
              size: 'crop',
              isDisabled: disabled,
              onPress: actions.onStartPress,
            },
          ]
    }
  />
);
