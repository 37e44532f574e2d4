/*
 * Draws two secondary buttons in a bottom sheet, one for the weighing profile and one for the
 * weighing history. It holds no state and disables neither button: a press goes straight to the
 * callback from the props.
 */
import {DeviceButtonRow} from '@/shared/ui/molecules';
import {BottomSheetTemplate} from '@/shared/ui/templates';

export type BottomButtonsProps = {onWeightProfilePress: () => void; onWeightHistoryPress: () => void};

export const BottomButtons = ({onWeightProfilePress, onWeightHistoryPress}: BottomButtonsProps) => (
  <BottomSheetTemplate flexGrow={0}>
    <DeviceButtonRow
      buttons={[
        {
          title: 'Профиль взвешивания',
          icon: 'IconPersonOn',
          variant: 'secondary',
          onPress: onWeightProfilePress,
        },
        {
          title: 'История взвешиваний',
          icon: 'IconCalendarFilledDefault',
          variant: 'secondary',
          onPress: onWeightHistoryPress,
        },
      ]}
    />
  </BottomSheetTemplate>
);
