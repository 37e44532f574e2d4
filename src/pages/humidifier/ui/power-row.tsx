import {Box} from '@/shared/ui/atoms';
import {DeviceButton} from '@/shared/ui/molecules';

export type PowerRowProps = {
  isOn: boolean;
  /** Makes its button stand out. */
  hasStopTimer: boolean;
  disabled: boolean;
  onStartPress: () => void;
  onStopPress: () => void;
  onSchedulePress: () => void;
};

export const PowerRow = ({isOn, hasStopTimer, disabled, ...actions}: PowerRowProps) =>
  isOn ? (
    <Box flexDirection="row" mx={12} mb={12} style={{gap: 8}}>
      <DeviceButton
        {...tile}
        variant="additional"
        icon="IconLightningOffOn"
        title="Выключить"
        onPress={actions.onStopPress}
      />
      <DeviceButton
        {...tile}
        variant={hasStopTimer ? 'additional' : 'tertiary'}
        icon="IconClockFullsize"
        title="Таймер отключения"
        onPress={actions.onSchedulePress}
      />
    </Box>
  ) : (
    <DeviceButton
      icon="IconPowerOn"
      title="Включить"
      description="Нажмите,чтобы запустить программу"
      isDisabled={disabled}
      onPress={actions.onStartPress}
      sx={{mx: 12, mb: 12}}
    />
  );

const tile = {size: 'large', style: {flex: 1}} as const;
