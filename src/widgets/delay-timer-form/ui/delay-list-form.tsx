/*
 * Lets the user pick one delay from a list and hands it over on submit. React Hook Form holds the
 * choice: the picker writes to it, the submit button validates it and calls the parent only if it
 * passes. The optional second button merely changes the held value, so the parent hears of the
 * reset with the next submit.
 */
import {useForm} from 'react-hook-form';
import {getTimeItem, type PickerItem} from '@/shared/lib/picker-lists';
import {validatePickerValue} from '@/shared/lib/validators';
import {Box} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {PickerField} from '@/shared/ui/organisms';

type DelayListValues = {timerTime: PickerItem};

export type DelayListFormProps = {
  timerTimeList: PickerItem[];
  defaultTimerTime: PickerItem;
  isLoading?: boolean;
  onSubmit: (values: DelayListValues) => void;
};

/** In how long an appliance is to begin: one of the delays that it offers. */
export const DelayListForm = ({
  timerTimeList,
  defaultTimerTime,
  submitTitle,
  canReset,
  isLoading,
  onSubmit,
}: DelayListFormProps & {submitTitle: string; canReset?: boolean}) => {
  // Default values are taken at the first render; a later `defaultTimerTime` does not move a form
  // that is already open.
  const {control, handleSubmit, setValue} = useForm<DelayListValues>({
    defaultValues: {timerTime: defaultTimerTime},
  });
  return (
    <>
      <PickerField
        name="timerTime"
        control={control}
        label="Время до старта"
        placeholder="Выберите время до старта"
        options={timerTimeList}
        rules={[validatePickerValue]}
      />
      <Box flexDirection="row" mt="auto" style={{gap: 8}}>
        <Button size="large" style={{flex: 1}} isLoading={isLoading} onPress={handleSubmit(onSubmit)}>
          {submitTitle}
        </Button>
        {canReset && (
          <Button size="large" style={{flex: 1}} onPress={() => setValue('timerTime', getTimeItem(0, 0))}>
            Сбросить
          </Button>
        )}
      </Box>
    </>
  );
};
