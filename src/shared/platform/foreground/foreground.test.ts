/*
 * Feeds app states to the handler that the module registers: `inactive` must stay unheard, while
 * `background` is reported as false.
 */
import {AppState} from 'react-native';
import {foreground} from '.';

test('an app below a question of the system has not left the front', () => {
  const heard: boolean[] = [];
  foreground.onChange(isInFront => heard.push(isInFront));
  const [[, become] = []] = jest.mocked(AppState.addEventListener).mock.calls;
  become?.('inactive');
  expect(heard).toEqual([]);
  become?.('background');
  expect(heard).toEqual([false]);
});
