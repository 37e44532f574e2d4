/*
 * Types weights into the form and presses its real save button, to see which are refused, with
 * what message, and what text is handed on.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ScaleEditForm, saveButton} from './scale-edit-form';

/**
 * Without a weight `initialValues` is undefined, and the form's own empty default applies.
 */
const draw = (unit: 'g' | 'oz', weight?: string) => {
  const onSubmit = jest.fn();
  const initialValues = weight ? {weight} : undefined;
  render(<ScaleEditForm {...{unit, initialValues, onSubmit}} renderSubmit={saveButton} />);
  const save = async (typed: string) => {
    fireEvent.changeText(screen.getByPlaceholderText('0'), typed);
    // The form validates asynchronously, so the press is awaited before anything is expected.
    await act(async () => fireEvent.press(screen.getByText('Сохранить')));
  };
  return {onSubmit, save};
};

// `0,05` breaks both the minimum and the one-decimal format; the minimum is reported, as its rule
// stands first.
test.each([
  ['g', '0', 'Минимальное значение 1 грамм'],
  ['g', '5001', 'Максимальное значение 5000 грамм'],
  ['g', '12.5', 'Неправильный формат числа'],
  ['oz', '0,05', 'Минимальное значение 0.1 унция'],
  ['oz', '176,5', 'Максимальное значение 176.4 унции'],
  ['oz', '5.', 'Неправильный формат числа'],
] as const)('in %s, %s is not saved', async (unit, typed, message) => {
  const {onSubmit, save} = draw(unit);
  await save(typed);
  expect(screen.getByText(message)).toBeTruthy();
  expect(onSubmit).not.toHaveBeenCalled();
});

test.each([
  ['g', '1', '1'],
  ['g', '5000', '5000'],
  ['oz', ',1', '.1'],
  ['oz', '176,4', '176.4'],
] as const)('in %s, %s is saved', async (unit, typed, weight) => {
  const {onSubmit, save} = draw(unit);
  await save(typed);
  expect(onSubmit.mock.calls[0][0]).toEqual({weight});
});

// The text equals the initial value again, so the form is not dirty and the button stays disabled.
test('a weight that was typed back has nothing to save', async () => {
  const {onSubmit, save} = draw('g', '150');
  await save('150');
  expect(onSubmit).not.toHaveBeenCalled();
});
