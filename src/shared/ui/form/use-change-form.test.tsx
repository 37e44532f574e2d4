/*
 * Follows a form through two saves and a change from elsewhere. The props of `Form` play the known
 * record: the test renders it anew to say what has arrived, and reads from `onChange` what would
 * be sent.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Button} from '../molecules';
import {FormField, useChangeForm} from '.';

type Person = {name: string; city: string};
type Props = {known: Person; onChange: (change: Partial<Person>) => void};

const Form = ({known, onChange}: Props) => {
  const {control, handleChange} = useChangeForm(known);
  return (
    <>
      <FormField control={control} name="name" label="Имя" />
      <FormField control={control} name="city" label="Город" />
      <Button onPress={handleChange(onChange)}>Сохранить</Button>
    </>
  );
};

test('a field that was saved follows another phone again, and does not go out with the next change', async () => {
  const onChange = jest.fn();
  const {rerender} = render(<Form known={{name: 'Анна', city: 'Омск'}} onChange={onChange} />);
  const save = async (label: string, text: string) => {
    fireEvent.changeText(screen.getByLabelText(label), text);
    // `handleSubmit` validates asynchronously, so the press is awaited before the mock is read.
    await act(async () => fireEvent.press(screen.getByText('Сохранить')));
    return onChange.mock.lastCall;
  };
  expect(await save('Имя', 'Яна')).toEqual([{name: 'Яна'}]);
  // The order matters. The saved name comes back first and makes the field an unchanged one; only
  // then can it follow the next name. If the second came alone, the field would still count as
  // changed and keep its text.
  for (const name of ['Яна', 'Инна']) rerender(<Form known={{name, city: 'Омск'}} onChange={onChange} />);
  expect(screen.getByLabelText('Имя').props.value).toBe('Инна');
  expect(await save('Город', 'Тверь')).toEqual([{city: 'Тверь'}]);
});
