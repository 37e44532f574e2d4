import {Alert} from 'react-native';
import {alert} from '.';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the second tap of a double tap deletes nothing: the question comes again, and holds once it is read', () => {
  jest.useFakeTimers();
  const native = jest.spyOn(Alert, 'alert').mockImplementation();
  const onPress = jest.fn();
  const pressDelete = () => native.mock.lastCall?.[2]?.[0]?.onPress?.();
  alert('Удалить запись?', '', [{text: 'Удалить', style: 'destructive', onPress}]);
  jest.advanceTimersByTime(320);
  pressDelete();
  expect(onPress).not.toHaveBeenCalled();
  expect(native).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(500);
  pressDelete();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(native).toHaveBeenCalledTimes(2);
});
