/*
 * Checks the text a screen reader gets for a slider's value.
 */
import {render, screen} from '@testing-library/react-native';
import {TextSlider} from './text-slider';

// In the last row (1 + 5) * 2 / 10 gives 1.2, between two captions, so the number is read.
test.each([
  [0, 2, 1, 'Средняя'],
  [-5, 5, 5, 'Высокая'],
  [-5, 5, 1, '1'],
])('on a scale from %i to %i, %i is called «%s»', (minValue, maxValue, value, text) => {
  const captions = ['Низкая', 'Средняя', 'Высокая'];
  render(<TextSlider {...{minValue, maxValue, value, captions}} step={1} />);
  expect(screen.getByRole('slider')).toHaveAccessibilityValue({text});
});
