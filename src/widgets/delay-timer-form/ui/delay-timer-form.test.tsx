/*
 * Drives the timer form as a user would, with the clock held at 18:00 and the platform's time
 * picker replaced by a ready answer. It covers the fallback to the start mode and the moment at
 * which errors begin to show.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {pickers} from '@/shared/platform/pickers';
import {DelayTimerForm, type DelayTimerFormProps} from './delay-timer-form';

const TOO_SOON = 'Мультиварка не успеет приготовить к этому времени';

const open = (props: Partial<DelayTimerFormProps> = {}) => {
  const onSubmit = jest.fn();
  render(<DelayTimerForm onSubmit={onSubmit} {...props} />);
  return onSubmit;
};
const press = (name: string) => fireEvent.press(screen.getByText(name));
/**
 * The spy must be in place before the press, and the async `act` lets its promise settle, so the
 * form holds the new time when this returns.
 */
const pick = async (hours: number, minutes: number) => {
  jest.spyOn(pickers, 'date').mockResolvedValue(new Date(2027, 0, 15, hours, minutes));
  await act(async () => press('Приготовить к'));
};

beforeEach(() => jest.useFakeTimers({now: new Date(2027, 0, 15, 18, 0)}));
afterEach(() => jest.useRealTimers());

test.each([undefined, 0])(
  'without a program (%s minutes) only the start can be set',
  programDutationMinutes => {
    const onSubmit = open({programDutationMinutes, initialDelayType: 'TO_FINISH'});
    expect(screen.queryByText('Время готовности')).toBeNull();
    screen.getByText('Время старта');
    press('Запустить');
    expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({delayType: 'TO_START'}));
  },
);

// With 60 minutes from 18:00, 18:30 leaves 30 and 19:00 exactly 60, both too soon; 20:00 leaves
// 120 and passes.
test('a finish that comes too soon is told at the first try, and from then on at once', async () => {
  const onSubmit = open({programDutationMinutes: 60});
  press('Время готовности');
  await pick(18, 30);
  expect(screen.queryByText(TOO_SOON)).toBeNull();
  press('Запустить');
  screen.getByText(TOO_SOON);
  await pick(20, 0);
  expect(screen.queryByText(TOO_SOON)).toBeNull();
  await pick(19, 0);
  screen.getByText(TOO_SOON);
  press('Запустить');
  expect(onSubmit).not.toHaveBeenCalled();

  // The other mode does not care, and both times are kept.
  press('Начать готовить через');
  press('Запустить');
  // The first call comes from the start mode: its untouched default hour is 1, and 19 is the
  // refused finish, still kept.
  const [values] = onSubmit.mock.calls[0];
  expect([values.delayType, values.timeToStart.getHours(), values.timeToFinish.getHours()]).toEqual([
    'TO_START',
    1,
    19,
  ]);
});
