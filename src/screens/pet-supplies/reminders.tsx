/*
 * Makes two pages that set a fountain's care intervals out of one factory. A `Reminder` holds the
 * texts and options, the value to start from and the command to send; `reminderScreen` uses
 * `screen`, `read` and `send` itself and leaves the rest to `PickOnePage`. Days travel through the
 * picker as strings and become a number again on submitting.
 */
import {useState} from 'react';
import {useWaterPetFeeder} from '@/entities/pet-supplies';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {getPropNumber} from '@/shared/lib/props';
import {useMove} from '@/shared/routes';
import {type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';
import {PickOnePage} from '@/widgets/form-page';

/** No reminder, which is 0 days to the fountain. */
const NEVER = 'cancel';

type Fountain = ReturnType<typeof useWaterPetFeeder>;

type Reminder = {
  /** Its name for the analytics. */
  screen: string;
  label: string;
  options: PickerItem[];
  buttonTitle: string;
  /**
   * The intersection ties both names to the hook's result: if a field is renamed there, the page
   * that reads it no longer compiles.
   */
  read: keyof Fountain & ('filterLife' | 'timeClean');
  send: (fountain: Fountain, days: number) => void;
};

/** A page that sets after how many days the fountain asks for some care. */
const reminderScreen = ({screen, read, send, ...page}: Reminder) =>
  tuyaScreen(({tuyaDeviceId}: TuyaScreenProps) => {
    useTrackScreenView({screenClass: 'devices', screen});
    const fountain = useWaterPetFeeder({tuyaDeviceId});
    const {back} = useMove();
    // Taken once, so a later report does not move the choice. A fountain that gives no number of
    // days starts at the last option, which is 60 for the filter and 30 for the cleaning.
    const [initial] = useState(() => {
      const days = getPropNumber(fountain, read);
      return days === undefined ? page.options.at(-1) : toItem(days);
    });
    const submit = ({value}: PickerItem) => {
      // `NEVER` has to be caught first, since `Number('cancel')` is NaN. An ordinary item such as
      // '14' becomes 14.
      send(fountain, value === NEVER ? 0 : Number(value));
      back();
    };
    return <PickOnePage {...page} initial={initial} onSubmit={submit} />;
  });

const toItem = (days: number): PickerItem => ({label: String(days), value: String(days)});
/**
 * Both ends are included: `upTo(30)` gives 31 items, from '0' to '30'. It has to stand above the
 * two pages, which call it while the module loads.
 */
const upTo = (days: number) => Array.from({length: days + 1}, (_, day) => toItem(day));

export const DeviceFilterReplaceReminderScreen = reminderScreen({
  screen: 'petSuppliesResetFilterReminder',
  label: 'Количество дней до замены фильтра',
  options: [{label: 'Отсутствует', value: NEVER}, ...upTo(60)],
  buttonTitle: 'Установить ресурс фильтра',
  read: 'filterLife',
  send: ({commands}, days) => commands.filterLifeSet(days),
});

export const DeviceCleanTimeReminderScreen = reminderScreen({
  screen: 'petSuppliesTimeCleanReminder',
  label: 'Количество дней до очистки устройства',
  options: upTo(30),
  buttonTitle: 'Установить ресурс очистки',
  read: 'timeClean',
  send: ({commands}, days) => commands.timeCleanSet(days),
});
