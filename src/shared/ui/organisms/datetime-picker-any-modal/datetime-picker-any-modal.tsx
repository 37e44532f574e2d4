import {useState} from 'react';
import {DateWheel} from '../date-wheel';
import type {DateTimePickerProps} from '../datetime-picker';

export type DateTimeAnyModalPickerProps = DateTimePickerProps & {modal?: boolean};

/** A wheel within the page, whatever `modal` says. It goes its own way after the first `value`. */
export const DateTimeAnyModalPicker = ({
  mode,
  value = loadedAt,
  minDate,
  maxDate,
  onSelect,
}: DateTimeAnyModalPickerProps) => {
  const [shown, setShown] = useState(value);
  const select = (date: Date) => {
    setShown(date);
    onSelect(date);
  };
  return (
    <DateWheel mode={mode} value={shown} minimumDate={minDate} maximumDate={maxDate} onChange={select} />
  );
};

const loadedAt = new Date();
