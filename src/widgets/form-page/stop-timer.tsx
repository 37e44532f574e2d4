import type {PickerItem} from '@/shared/lib/picker-lists';
import {PickOnePage} from './pick-one-page';

export type StopTimerProps = {
  timerTimeList: PickerItem[];
  defaultTimerTime?: PickerItem;
  onSubmit: (values: {timerTime: PickerItem}) => void;
};

/** After how long the appliance switches itself off. */
export const StopTimer = ({timerTimeList, defaultTimerTime, onSubmit}: StopTimerProps) => (
  <PickOnePage
    label="Время до выключения"
    placeholder="Выберите время до выключения"
    options={timerTimeList}
    initial={defaultTimerTime}
    buttonTitle="Установить"
    onSubmit={timerTime => onSubmit({timerTime})}
  />
);
