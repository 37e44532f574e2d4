/*
 * Shows the joystick with a parent that keeps the direction.
 */
import {useState} from 'react';
import {Box} from '../../atoms';
import {type Direction, Joystick, type JoystickProps} from './joystick';

export default {title: 'ui/organisms/Joystick', component: Joystick};

export const JoystickStory = (args: JoystickProps) => {
  // Undefined until the first press, so no sector is lit at first.
  const [direction, setDirection] = useState<Direction>();
  return (
    <Box flex={1} justifyContent="center">
      <Joystick {...args} direction={direction} onChangeDirection={setDirection} />
    </Box>
  );
};
