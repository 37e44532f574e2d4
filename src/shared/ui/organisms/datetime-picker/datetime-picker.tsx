/*
 * Lets the user pick a date or a time through a pressable node: with wheels in a confirm modal on
 * iOS, with the platform's picker elsewhere. DateTimePicker fills in the defaults and limits the
 * value, then hands over to one of two halves with the same props. Either half calls onSelect only
 * with a date that was confirmed.
 */
import {type ReactNode, useState} from 'react';
import {crashReports} from '@/shared/platform/crash-reports';
import {deviceInfo} from '@/shared/platform/device';
import {pickers} from '@/shared/platform/pickers';
import {ConfirmModal} from '../confirm-modal';
import {DateWheel, type DateWheelProps, within} from '../date-wheel';
import {Trigger} from '../select-field';

export type DateTimePickerProps = {
  /** Opens the picker; drawn in its place. */
  pressableNode?: ReactNode;
  /** What `pressableNode` is called, where its texts don't say it. */
  'aria-label'?: string;
  mode?: DateWheelProps['mode'];
  value?: Date;
  minDate?: Date;
  maxDate?: Date;
  isDisabled?: boolean;
  /** Hears of the date once it is confirmed. */
  onSelect: (date: Date) => void;
};

export const DateTimePicker = ({
  mode = 'date',
  value = loadedAt,
  minDate: minimumDate,
  maxDate: maximumDate,
  ...props
}: DateTimePickerProps) => {
  // The system doesn't change while the app runs, so the same half stays mounted and keeps its
  // state.
  const Half = deviceInfo.os === 'ios' ? DateTimePickerIos : DateTimePickerAndroid;
  const bounds = {minimumDate, maximumDate};
  // Limited here, so that both halves start from an allowed date.
  return <Half {...props} {...bounds} mode={mode} value={within(value, bounds)} />;
};

/**
 * Taken once on loading, so the default value stays the same date from render to render.
 */
const loadedAt = new Date();

/**
 * Bounds go by the wheel's names here, `minimumDate` and `maximumDate`, so the rest props can be
 * passed on as they are.
 */
type HalfProps = Omit<DateWheelProps, 'onChange'> &
  Pick<DateTimePickerProps, 'pressableNode' | 'aria-label' | 'isDisabled' | 'onSelect'> &
  Required<Pick<DateWheelProps, 'mode'>>;

const DateTimePickerAndroid = ({
  pressableNode,
  'aria-label': name,
  isDisabled,
  onSelect,
  ...request
}: HalfProps) => {
  const pick = async () => {
    // `request` holds the mode, the value and the bounds. When no date comes back, onSelect isn't
    // called.
    const date = await pickers.date(request);
    if (date) onSelect(within(date, request)); // the time dialog knows no bounds
  };
  return (
    // The dialog cannot open while the app is on its way to the background.
    <Trigger aria-label={name} isDisabled={isDisabled} onPress={() => pick().catch(crashReports.capture)}>
      {pressableNode}
    </Trigger>
  );
};

const DateTimePickerIos = ({
  pressableNode,
  'aria-label': name,
  isDisabled,
  onSelect,
  value,
  ...wheelProps
}: HalfProps) => {
  // Turns of the wheels gather here and reach onSelect only through onApply. `value` just sets the
  // start: useState ignores later changes of it.
  const [pending, setPending] = useState(value);
  return (
    <ConfirmModal
      aria-label={wheelProps.mode === 'date' ? 'Дата' : 'Время'}
      swipeEnabled={false}
      onApply={() => onSelect(pending)}
      render={show => (
        <Trigger aria-label={name} isDisabled={isDisabled} onPress={show}>
          {pressableNode}
        </Trigger>
      )}
    >
      <DateWheel {...wheelProps} value={pending} onChange={setPending} />
    </ConfirmModal>
  );
};
