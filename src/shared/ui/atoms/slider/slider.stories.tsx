/*
 * Storybook page for Slider. With the controls the value stays as set there, so a dragged thumb
 * goes back after a while.
 */
import {useState} from 'react';
import {Typography} from '../typography';
import {Slider, type SliderProps} from './slider';

export default {
  title: 'ui/atoms/Slider',
  component: Slider,
  args: {value: 40, minValue: 0, maxValue: 100, step: 5, isDisabled: false},
  argTypes: {onChange: {action: 'onChange'}},
};

export const SliderStory = (args: SliderProps) => <Slider {...args} />;

/**
 * Keeps the reported value in state and gives it back, so the thumb stays where it was let go.
 */
export const SliderValueStory = () => {
  const [value, setValue] = useState(0);
  return (
    <>
      <Typography variant="text1" fontSize={24} textAlign="center">
        value: {value}
      </Typography>
      <Slider value={value} minValue={0} maxValue={100} step={5} sx={{mx: 2}} onChange={setValue} />
    </>
  );
};
