/*
 * Shows the button in two stories: one driven by the controls, and one that sets colours, sizes
 * and states side by side for comparison.
 */
import {ScrollView} from 'react-native';
import {Box} from '../../atoms';
import {Button, type ButtonProps} from './button';

export default {
  title: 'ui/molecules/Button',
  component: Button,
  args: {
    variant: 'outlined',
    color: 'primary',
    size: 'medium',
    textAlign: 'center',
    isLoading: false,
    disabled: false,
    children: 'Example text',
  },
  argTypes: {
    onPress: {action: 'press!'},
    variant: {control: 'select', options: ['text', 'outlined']},
    size: {control: 'select', options: ['small', 'medium', 'large']},
    color: {control: 'select', options: ['primary', 'secondary', 'additional']},
    textAlign: {control: 'select', options: ['left', 'center']},
  },
};

/**
 * Gets the default args above, as changed in the controls.
 */
export const ButtonStory = (args: ButtonProps) => <Button {...args} />;

const sizes = ['small', 'medium', 'large'] as const;
/**
 * Three colours in three sizes make nine buttons, and the two extra ones bring it to eleven.
 * Colour and label together form the React key below, so each pair must stay unique.
 */
const buttons: ButtonProps[] = [
  ...(['primary', 'secondary', 'additional'] as const).flatMap(color =>
    sizes.map(size => ({color, size, children: size})),
  ),
  {color: 'tertiary', size: 'small', children: 'small'},
  {color: 'primary', variant: 'text', children: 'text'},
];

/**
 * One column per state: ordinary, disabled, loading. The state is spread after the button's own
 * props, so it wins.
 */
export const AllButtonsStory = () => (
  <ScrollView>
    <Box flexDirection="row" justifyContent="space-between" px={16}>
      {[{}, {disabled: true}, {isLoading: true}].map(state => (
        <Box key={Object.keys(state).join()} width="30%">
          {buttons.map(button => (
            <Button key={`${button.color} ${button.children}`} {...button} {...state} mt="8px" />
          ))}
        </Box>
      ))}
    </Box>
  </ScrollView>
);
