/*
 * Shows the colour picker with sample colours and holds both chosen colours in state, so that a
 * choice is visible at once.
 */
import {useState} from 'react';
import {ColorPicker, type ColorPickerProps} from './color-picker';
import {sampleColors} from './samples';

export default {
  title: 'ui/molecules/ColorPicker',
  component: ColorPicker,
  args: {caption1: 'Первый цвет', caption2: 'Второй цвет'},
};

/**
 * The state props come after `args`, so the controls cannot override them; in practice they change
 * the captions.
 */
export const ColorPickerStory = (args: ColorPickerProps) => {
  const [startColor, setStartColor] = useState('#FF99CF');
  const [endColor, setEndColor] = useState('#0000FF');
  return (
    <ColorPicker
      {...args}
      colors={sampleColors}
      startColor={startColor}
      endColor={endColor}
      onChangeStartColor={setStartColor}
      onChangeEndColor={setEndColor}
    />
  );
};
