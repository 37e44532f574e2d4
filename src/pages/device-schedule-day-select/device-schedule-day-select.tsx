/*
 * Lets the user tick days of the week and hands them back as a string of signs, the same form they
 * came in. The ticks live in local state until the button is pressed.
 */
import {useState} from 'react';
import {WEEK_DAYS} from '@/entities/device-schedule';
import {Box} from '@/shared/ui/atoms';
import {Button, Checkbox, TextItem} from '@/shared/ui/molecules';
import {PageBody, PageTemplate} from '@/shared/ui/templates';

type DeviceScheduleDaySelectProps = {
  /** A sign for each day, Monday first; "1" is chosen. */
  defaultValue: string;
  onSubmit: (days: string) => void;
};

export const DeviceScheduleDaySelect = ({defaultValue, onSubmit}: DeviceScheduleDaySelectProps) => {
  // Read once, on mount: '1010000' ticks the first and third days, and a place missing from a
  // short string counts as not chosen.
  const [days, setDays] = useState(() => WEEK_DAYS.filter((_, place) => defaultValue[place] === '1'));
  // A newly ticked day goes to the end, so this array follows the order of presses; submitting
  // walks WEEK_DAYS instead, which restores the week's order.
  const toggle = (day: (typeof days)[number]) =>
    setDays(chosen => (chosen.includes(day) ? chosen.filter(one => one !== day) : [...chosen, day]));
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <PageBody style={{gap: 8}}>
        {WEEK_DAYS.map(day => (
          <TextItem
            key={day}
            isBlock
            variant="text2"
            title={day}
            endAndronment={<Checkbox value={days.includes(day)} onPress={() => toggle(day)} />}
            onPress={() => toggle(day)}
          />
        ))}
        <Box mt="auto" pt={16}>
          <Button
            size="large"
            onPress={() => onSubmit(WEEK_DAYS.map(day => Number(days.includes(day))).join(''))}
          >
            Применить
          </Button>
        </Box>
      </PageBody>
    </PageTemplate>
  );
};
