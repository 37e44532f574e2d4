/*
 * Checks what a row offers to assistive technology and to touch: its role, the name of a control
 * inside it, and the link behind a sub-caption.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Switch} from '../../atoms';
import {SeparatedTextItem} from '../separated-text-item';
import {TextItem} from './text-item';

// The same row is rendered again with `onPress`, so the handler alone accounts for the change of
// role.
test('a row is a button only when it can be pressed', () => {
  const onPress = jest.fn();
  render(<TextItem title="Комната" />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<TextItem title="Комната" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', {name: 'Комната'}));
  expect(onPress).toHaveBeenCalled();
});

// The switch gets no label of its own here; its name can only come from the row.
test('a switch at the end of a row bears the row’s title', () => {
  render(<TextItem title="Подсветка" endAndronment={<Switch value />} />);
  expect(screen.getByRole('switch', {name: 'Подсветка'})).toBeTruthy();
});

test('a link stands only behind a sub-caption', () => {
  const onSubCaptionLinkPress = jest.fn();
  const link = {subCaptionLink: 'по ссылке', onSubCaptionLinkPress};
  render(<SeparatedTextItem title="Шаг" {...link} />);
  expect(screen.queryByText('по ссылке')).toBeNull();
  screen.rerender(<SeparatedTextItem title="Шаг" subCaption="Подробнее " {...link} />);
  fireEvent.press(screen.getByText('по ссылке'));
  expect(onSubCaptionLinkPress).toHaveBeenCalled();
});
