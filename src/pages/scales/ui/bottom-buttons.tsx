import {Box} from '@/shared/ui/atoms';
import {DeviceButton, type DeviceButtonProps} from '@/shared/ui/molecules';
import {BottomSheetTemplate} from '@/shared/ui/templates';

export type BottomButtonsProps = {onWeightProfilePress: () => void; onWeightHistoryPress: () => void};

export const BottomButtons = ({onWeightProfilePress, onWeightHistoryPress}: BottomButtonsProps) => (
  <BottomSheetTemplate flexGrow={0}>
    <Box flexDirection="row" justifyContent="space-between">
      <DeviceButton
        {...tile}
        icon="IconPersonOn"
        title="Профиль взвешивания"
        onPress={onWeightProfilePress}
      />
      <DeviceButton
        {...tile}
        icon="IconCalendarFilledDefault"
        title="История взвешиваний"
        onPress={onWeightHistoryPress}
      />
    </Box>
  </BottomSheetTemplate>
);

const tile: Partial<DeviceButtonProps> = {size: 'large', variant: 'secondary', style: {width: '49%'}};
