/*
 * Checks the rules text by text, then the limit of 100 grams on its own, and at last both through
 * the rendered form. The alert is a mock, so the last test can read what the person would be told.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {alert} from '@/shared/platform/alert';
import {Button} from '@/shared/ui/molecules';
import {numberFields, titleField, uniqueName, weighsTooMuch} from './fields';
import {ProductEditForm} from './product-edit-form';

// Jest lifts this call above the imports, so the form gets the mock as well.
jest.mock('@/shared/platform/alert', () => ({alert: jest.fn()}));

/**
 * Picks by place: 0 is proteins, 3 is calories. Reordering numberFields would test the wrong
 * rules. Fats and carbohydrates share the rules of proteins.
 */
const [gramRules, calorieRules] = [numberFields[0], numberFields[3]].map(field => field?.rules ?? []);
/**
 * Puts uniqueName last, as the form does.
 */
const titleRules = [...titleField.rules, uniqueName([' Борщ '])];
const NUMBER = 'Неправильный формат числа';

test.each([
  [titleRules, '', 'Обязательно для заполнения'],
  [titleRules, '   ', 'Обязательно для заполнения'],
  [titleRules, ' ёж ', 'Поле должно содержать не менее 3 символов'],
  [titleRules, ` ${'щ'.repeat(30)} `, undefined],
  [titleRules, 'щ'.repeat(31), 'Поле должно содержать не более 30 символов'],
  [titleRules, 'Соль, перец', 'Название введено некорректно'],
  [titleRules, 'Café', 'Название введено некорректно'],
  [titleRules, 'борщ ', 'У вас уже есть продукт с таким названием'],
  [gramRules, '', 'Обязательное поле'],
  [gramRules, '0', undefined],
  [gramRules, '-0.1', 'Минимальное значение 0 г'],
  [gramRules, '.5', undefined],
  [gramRules, '1.', NUMBER],
  [gramRules, '-', NUMBER],
  [gramRules, '12.345', NUMBER],
  [calorieRules, '0', 'Минимальное значение 1'],
  [calorieRules, '1000', undefined],
  [calorieRules, '1000.01', 'Максимальное значение 1000'],
])('%# "%s"', (rules = [], text, message) => {
  // The first text among the verdicts is the one expected, so the order of the rules is tested
  // too; true and undefined both mean a pass.
  const verdicts = rules.map(rule => rule(text));
  expect(verdicts.find(verdict => typeof verdict === 'string')).toBe(message);
});

// The first row makes exactly 10000 hundredths, which is still allowed; the second makes 10001.
test.each([
  ['0.2', '83.9', '15.9', false],
  ['50', '30', '20.01', true],
])('%s + %s + %s grams are more than 100: %s', (proteins, fats, carbohydrates, isMore) => {
  expect(weighsTooMuch({proteins, fats, carbohydrates})).toBe(isMore);
});

test('a comma is a decimal point; more than 100 grams in 100 are asked about, and not saved', async () => {
  const onSubmit = jest.fn();
  render(
    <ProductEditForm
      existedNames={[]}
      onSubmit={onSubmit}
      renderSubmit={({handleSubmit}) => <Button onPress={handleSubmit}>Сохранить</Button>}
    />,
  );
  const fill = async (...texts: string[]) => {
    // In the order of the form's rows. A shorter list of texts fills only the first fields and
    // leaves the rest as they were.
    const labels = ['Название', 'Белки', 'Жиры', 'Углеводы', 'Ккал на 100г'];
    for (const [at, text] of texts.entries())
      fireEvent.changeText(screen.getByLabelText(labels[at] ?? ''), text);
    // The form validates asynchronously; without the wait the expectations would run before
    // onSubmit could be called.
    await act(async () => fireEvent.press(screen.getByText('Сохранить')));
  };
  await fill('Плов', '50', '50', '1', '200');
  expect(alert).toHaveBeenCalledWith('Возможно, ошибка в значениях', expect.any(String), [{text: 'Понятно'}]);
  expect(onSubmit).not.toHaveBeenCalled();
  // Fats and carbohydrates keep 50 and 1 from the first try, so the sum is now 55.5 and the
  // product goes through.
  await fill('Плов', '4,5');
  expect(onSubmit.mock.calls[0][0]).toMatchObject({title: 'Плов', proteins: '4.5', isSaveForAllUsers: false});
});
