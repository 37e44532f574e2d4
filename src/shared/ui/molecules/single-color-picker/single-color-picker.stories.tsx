/*
 * Shows the picker with sample colours; without a work mode among the args the first one is
 * marked.
 */
import {sampleColors} from '../color-picker/samples';
import {SingleColorPicker, type SingleColorPickerProps} from './single-color-picker';

export default {
  title: 'ui/molecules/SingleColorPicker',
  component: SingleColorPicker,
  args: {caption1: 'Первый цвет'},
};

export const SingleColorPickerStory = (args: SingleColorPickerProps) => (
  <SingleColorPicker {...args} colors={sampleColors} />
);
