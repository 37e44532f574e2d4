import {fireEvent, render, screen} from '@testing-library/react-native';
import {mockMultiBakerPresets} from '@/entities/multi-baker';
import {MultiBaker, type MultiBakerProps} from './multi-baker';

test('the dough is baked also by a program that can not start later', () => {
  const onResume = jest.fn();
  const [preset] = mockMultiBakerPresets;
  const props = {
    status: 'ON',
    currentProgram: {...preset, unavailableDelayedStart: true},
    programDuration: {hours: 0, minutes: 10},
    onResume,
  } as unknown as MultiBakerProps;
  render(<MultiBaker {...props} />);
  fireEvent.press(screen.getByText('Продолжить'));
  expect(onResume).toHaveBeenCalledTimes(1);
});
