import type {CoffeeMakerStatus} from '@/entities/coffee-maker';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton} from '@/shared/ui/molecules';

export type ActionsProps = {
  status: CoffeeMakerStatus;
  onProgramStart: () => void;
  onProgramStop: () => void;
  onTimerPress: () => void;
  onReconnect: () => void;
};

/** What the coffee maker can be told to do now. */
export const Actions = ({status, onProgramStart, onProgramStop, onTimerPress, onReconnect}: ActionsProps) => {
  if (status === 'NOT_AVAILABLE') {
    return (
      <DeviceButton
        icon="IconLightningOffOn"
        title="Переподключиться"
        description="Возобновить соединение с устройством"
        onPress={onReconnect}
        sx={{mx: 12, mb: 12}}
      />
    );
  }
  const isReady = status === 'READY';
  return (
    <Box flexDirection="row" mx={12} mb={12} style={{gap: 8}}>
      <DeviceButton
        size="large"
        icon="IconLightningOffOn"
        variant={isReady ? 'primary' : 'additional'}
        title={isReady ? 'Включить' : 'Выключить'}
        description={`Нажмите, чтобы ${isReady ? 'запустить' : 'остановить'} программу`}
        onPress={isReady ? onProgramStart : onProgramStop}
        style={{flex: 1}}
      />
      <DeviceButton
        size="large"
        icon="IconTimespendForth"
        variant={isReady ? 'tertiary' : 'additional'}
        title="Отсрочка старта"
        description="Отложенный запуск по времени"
        isDisabled={!isReady}
        onPress={onTimerPress}
        style={{flex: 1}}
      />
    </Box>
  );
};
