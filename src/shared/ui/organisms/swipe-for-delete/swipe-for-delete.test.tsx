/*
 * Renders a row whose button and checkbox both bear its title, and checks that the delete action
 * sits on the button alone and leads to `onDelete`.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {TouchableOpacity} from '../../atoms';
import {SwipeForDelete} from './swipe-for-delete';

test('a screen reader, which does not see what lies under the row, can delete it all the same', () => {
  const onDelete = jest.fn();
  render(
    <SwipeForDelete title="Рецепты" onDelete={onDelete}>
      <TouchableOpacity aria-label="Рецепты" />
      <TouchableOpacity role="checkbox" aria-label="Рецепты" />
    </SwipeForDelete>,
  );
  const row = screen.getByRole('button', {name: 'Рецепты'});
  const [action] = row.props.accessibilityActions;
  expect(action.label).toBe('Удалить');
  expect(screen.getByRole('checkbox').props.accessibilityActions).toBeUndefined(); // once is enough
  // Sends back the name read from the action itself, so the test holds whatever that name is.
  fireEvent(row, 'accessibilityAction', {nativeEvent: {actionName: action.name}});
  expect(onDelete).toHaveBeenCalledTimes(1);
});
