/*
 * Runs a small form with a typed weight and a chosen sex through a refused save, the filling in
 * and a successful save. It covers the path from the field's press through the open list to the
 * values that the form sends.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type FieldValues, useForm} from 'react-hook-form';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {getValidNumber} from '@/shared/lib/numbers';
import {maxLength, validatePickerValue} from '@/shared/lib/validators';
import {FormField} from '../../form';
import {Button} from '../../molecules';
import {PickerField} from '.';

/**
 * The first option has an empty value and stands for no choice.
 */
const options = [
  {label: 'Не выбран', value: ''},
  {label: 'Мужской', value: 'MALE'},
];

const Form = ({onSend}: {onSend: (values: FieldValues) => void}) => {
  const {control, handleSubmit} = useForm();
  return (
    <SafeAreaProvider>
      <FormField
        control={control}
        name="weight"
        label="Вес"
        parse={getValidNumber}
        rules={[maxLength({size: 4})]}
      />
      <PickerField control={control} name="sex" label="Пол" options={options} rules={[validatePickerValue]} />
      <Button onPress={handleSubmit(onSend)}>Сохранить</Button>
    </SafeAreaProvider>
  );
};

/**
 * The async `act` lets the form's promises settle before the next step looks at the screen.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

test('a form keeps the chosen option, and a typed comma as the point that its field then shows', async () => {
  const onSend = jest.fn();
  render(<Form onSend={onSend} />);
  // Nothing is chosen yet, so this save only brings up the message of the required field.
  await press('Сохранить');
  screen.getByText('Обязательное поле');

  await act(async () => fireEvent.changeText(screen.getByLabelText('Вес'), '70,5'));
  screen.getByDisplayValue('70.5');
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'Пол'})));
  await press('Мужской');
  // The choice alone clears the message, before any second save.
  expect(screen.queryByText('Обязательное поле')).toBeNull();
  await press('Сохранить');
  // The form keeps the whole option, not just its `value`. The second argument is the press event,
  // which is undefined here.
  expect(onSend.mock.calls).toEqual([[{weight: '70.5', sex: options[1]}, undefined]]);
});
