/*
 * Lets people pick a time of day and hands it to the owner when the button is pressed. The row
 * that shows the time also opens the picker, and a pick stays in local state until then.
 */
import {useState} from 'react';
import {EDateFormat, formatDate} from '@/shared/lib/dates';
import {Button, TextItem} from '@/shared/ui/molecules';
import {DateTimePicker} from '@/shared/ui/organisms';
import {FormPage} from '@/shared/ui/templates';

export type AirCleanerDelayTimerProps = {
  isLoading?: boolean;
  /** Gets a time of day. */
  onSubmit: (time: Date) => void;
};

/** When the air cleaner switches itself on. */
export const AirCleanerDelayTimer = ({isLoading, onSubmit}: AirCleanerDelayTimerProps) => {
  // The initializer runs only at mounting, so an untouched page submits the moment it was opened.
  const [time, setTime] = useState(() => new Date());
  return (
    <FormPage
      background="additional"
      footer={
        <Button size="large" isLoading={isLoading} onPress={() => onSubmit(time)}>
          Установить
        </Button>
      }
    >
      <DateTimePicker
        mode="time"
        value={time}
        onSelect={setTime}
        pressableNode={
          <TextItem isBlock withChevron title="Начало" subCaption={formatDate(time, EDateFormat.HHmm)} />
        }
      />
    </FormPage>
  );
};
