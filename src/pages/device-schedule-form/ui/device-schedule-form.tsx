/*
 * Collects a start time and four choices for a cleaning scenario, both for a new one and for a
 * change to an old one. Each row binds itself to a field through the shared control, and the
 * button hands over all values at once. Choosing the repeat option with the value 'select' also
 * sends the user to pick days.
 */
import {useForm} from 'react-hook-form';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {Box} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {PageBody, PageTemplate} from '@/shared/ui/templates';
import {ChoiceRow, TimeRow} from './form-rows';

export type DeviceScheduleFormValues = {
  /** Its hours and minutes count. */
  time: Date;
  loops: PickerItem;
  suction: PickerItem;
  dustCollection: PickerItem;
  cistern: PickerItem;
};

type DeviceScheduleFormProps = {
  /**
   * Changes the button's label and nothing else here.
   */
  type: 'CREATE' | 'UPDATE';
  isLoading: boolean;
  /**
   * This and the three ranges below reach the component gathered in the rest object `ranges`.
   */
  loopsRange: PickerItem[];
  suctionRange: PickerItem[];
  dustCollectionRange: PickerItem[];
  cisternRange: PickerItem[];
  /** What the form starts with; what comes later does not reach it. */
  defaults?: Partial<DeviceScheduleFormValues>;
  /**
   * Called after the 'select' option has been stored in the field, and again if it is chosen
   * again.
   */
  onDaySelectPress: () => void;
  /**
   * Runs only once validation has passed, since handleSubmit checks the fields first.
   */
  onSubmit: (values: DeviceScheduleFormValues) => void;
};

/** When a robot vacuum cleans by itself, and how. */
export const DeviceScheduleForm = ({
  type,
  isLoading,
  defaults,
  onDaySelectPress,
  onSubmit,
  ...ranges
}: DeviceScheduleFormProps) => {
  // Defaults are spread last, so a given time replaces the current one. The onChange mode
  // validates as the user chooses, which keeps isValid, and with it the button, up to date.
  const {control, formState, handleSubmit} = useForm<DeviceScheduleFormValues>({
    defaultValues: {time: new Date(), ...defaults},
    mode: 'onChange',
  });
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <PageBody style={{gap: 8}}>
        <TimeRow control={control} name="time" title="Начало" />
        <ChoiceRow
          control={control}
          name="loops"
          title="Повтор"
          options={ranges.loopsRange}
          onChoose={({value}) => value === 'select' && onDaySelectPress()}
        />
        <ChoiceRow control={control} name="suction" title="Сила всасывания" options={ranges.suctionRange} />
        <ChoiceRow
          control={control}
          name="dustCollection"
          title="Количество проходов"
          options={ranges.dustCollectionRange}
        />
        <ChoiceRow control={control} name="cistern" title="Влажная уборка" options={ranges.cisternRange} />
        <Box mt="auto" pt={16}>
          <Button
            size="large"
            disabled={!formState.isValid}
            isLoading={isLoading}
            onPress={handleSubmit(onSubmit)}
          >
            {type === 'CREATE' ? 'Добавить сценарий' : 'Применить'}
          </Button>
        </Box>
      </PageBody>
    </PageTemplate>
  );
};
