import {getPlural} from '@/shared/lib/plural';
import {PickOnePage} from './pick-one-page';

export type StopTimerProps = {
  /** As the appliance reports it: "cancel", "2h" and the like. */
  defaultTimerTime?: string;
  onSubmit: (timerTime: string) => void;
};

/** After how many hours the appliance switches itself off. */
export const StopTimer = ({hours, defaultTimerTime, onSubmit}: StopTimerProps & {hours: number[]}) => {
  const timerTimeList = [defaultTimer, ...hours.map(hoursItem)];
  return (
    <PickOnePage
      label="Время до выключения"
      placeholder="Выберите время до выключения"
      options={timerTimeList}
      initial={timerTimeList.find(({value}) => value === defaultTimerTime) ?? defaultTimer}
      buttonTitle="Установить"
      onSubmit={({value}) => onSubmit(String(value))}
    />
  );
};

const defaultTimer = {label: 'Отсутствует', value: 'cancel'};

const hoursItem = (hours: number) => ({
  label: `${hours} ${getPlural(hours, 'час', 'часа', 'часов')}`,
  value: `${hours}h`,
});
