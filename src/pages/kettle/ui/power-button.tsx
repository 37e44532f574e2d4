/*
 * Turns the kettle's status into the look and the action of one device button. The button spreads
 * what lookOf returns, so a single switch decides the texts, whether it can be pressed and which
 * of the three callbacks a press runs.
 */
import type {KettleStatus} from '@/entities/kettle';
import {DeviceButton, type DeviceButtonProps} from '@/shared/ui/molecules';

export type PowerButtonProps = {
  status: KettleStatus;
  isBlocked: boolean;
  /** The cloud commands it: there is no connection that the phone could renew. */
  isWiFiDevice?: boolean;
  onProgramStart: () => void;
  onProgramStop: () => void;
  onReconnect: () => void;
};

export const PowerButton = (props: PowerButtonProps) => (
  <DeviceButton icon="IconLightningOffOn" {...lookOf(props)} sx={{mx: 12, mb: 12}} />
);

/**
 * There is no default: a status without a case would give undefined, and the button would have
 * neither title nor action.
 */
const lookOf = ({status, isBlocked, isWiFiDevice, ...actions}: PowerButtonProps): DeviceButtonProps => {
  const start = {title: 'Включить', description: 'Нажмите, чтобы запустить программу'};
  switch (status) {
    case 'NOT_AVAILABLE':
      return isWiFiDevice
        ? {...start, description: 'Возобновить соединение с устройством', isDisabled: true}
        : {title: 'Переподключиться', description: 'Переподключиться', onPress: actions.onReconnect};
    case 'READY':
      // The block counts only here: the ON case does not look at it, so a running program can be
      // stopped while isBlocked is true.
      return isBlocked
        ? {...start, description: 'Отключите блокировку для старта', isDisabled: true}
        : {...start, onPress: actions.onProgramStart};
    case 'NOT_BASE':
      return {...start, isDisabled: true};
    case 'ON':
      return {
        title: 'Выключить',
        description: 'Нажмите, чтобы остановить программу',
        variant: 'additional',
        isStop: true,
        onPress: actions.onProgramStop,
      };
  }
};
