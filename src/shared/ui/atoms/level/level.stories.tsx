/*
 * Storybook page for Level: one story driven by the controls, one with its number written above
 * the track.
 */
import {useState} from 'react';
import type {TrackProps} from '../slider';
import {Typography} from '../typography';
import {Level} from './level';

export default {
  title: 'ui/atoms/Level',
  component: Level,
  args: {value: 40, minValue: 0, maxValue: 100, step: 5, isDisabled: false},
};

export const SliderStory = (args: TrackProps) => <Level {...args} />;

/**
 * Level reports nothing back, so the state needs no setter, and text and track both stay at 0.
 */
export const SliderValueStory = () => {
  const [value] = useState(0);
  return (
    <>
      <Typography variant="text1" fontSize={24} textAlign="center">
        value: {value}
      </Typography>
      <Level value={value} minValue={0} maxValue={100} step={5} sx={{mx: 2}} />
    </>
  );
};
