/*
 * Draws a pressable button whose look comes from three sources: the size table here, the colours
 * of the theme, and the caller's style props. It is busy while `isLoading` is set or an earlier
 * press is still being answered; it then takes no presses and shows a spinner in place of its
 * content. Content that is plain text is joined into one label, and other content is rendered as
 * given.
 */
import {Children} from 'react';
import {ActivityIndicator, StyleSheet} from 'react-native';
import {useAnsweredPress} from '@/shared/lib/use-answered-press';
import {TouchableOpacity, type TouchableOpacityProps, Typography, WholeWords} from '../../atoms';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {useTheme} from '../../theme';
import {type ButtonColour, type ButtonVariant, backgroundColour, labelColour} from './colours';

export type ButtonProps = Omit<TouchableOpacityProps, 'onPress'> &
  SpacingProps & {
    /** When it returns a promise, the button shows until its end that the press was heard. */
    onPress?: () => unknown;
    /** "outlined" is filled; "text" has no background. */
    variant?: ButtonVariant;
    color?: ButtonColour;
    /**
     * Derived from the table below, so a new row there becomes a valid size.
     */
    size?: keyof typeof sizes;
    textAlign?: 'center' | 'left';
    isLoading?: boolean;
  };

export const Button = ({
  variant = 'outlined',
  color = 'primary',
  size = 'medium',
  textAlign = 'center',
  isLoading = false,
  disabled = false,
  children,
  onPress,
  ...props
}: ButtonProps) => {
  const {press, isWaiting} = useAnsweredPress(undefined, onPress);
  const isBusy = isLoading || isWaiting;
  const {palette} = useTheme();
  const ink = labelColour(palette, {variant, color, disabled});
  // Also names the button for screen readers while the spinner hides the text.
  const label = textOf(children);
  // Everything except `font` goes into the style, so a new key that is not a style must be taken
  // out here too.
  const {font, ...box} = sizes[size];
  // A button that is both disabled and busy keeps its ordinary background.
  const backgroundColor = backgroundColour(palette, {variant, color, disabled: disabled && !isBusy});
  return (
    <TouchableOpacity
      disabled={disabled || isBusy}
      aria-busy={isBusy}
      aria-label={isBusy ? label : undefined}
      onPress={press}
      {...resolveStyleProps(props, {...styles.button, ...box, backgroundColor})}
    >
      {isBusy ? (
        <ActivityIndicator size={24} color={ink} />
      ) : label === undefined ? (
        children
      ) : (
        <WholeWords texts={[[label, font]]} taken={EDGES}>
          <Typography variant={font} color={ink} textAlign={textAlign}>
            {label}
          </Typography>
        </WholeWords>
      )}
    </TouchableOpacity>
  );
};

/** Of the page and of the button, on both sides. */
const EDGES = 40;

/**
 * These are minimum heights, so tall content can stretch the button. The small one has fully round
 * ends at its minimum: 20 is half of 40.
 */
const sizes = {
  large: {minHeight: 56, borderRadius: 12, font: 'button1'},
  medium: {minHeight: 48, borderRadius: 12, font: 'button1'},
  small: {minHeight: 40, borderRadius: 20, font: 'button2'},
} as const;

const styles = StyleSheet.create({
  button: {justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 4},
});

/** The text when the content is nothing else: "Step {number}" is two children. */
function textOf(children: ButtonProps['children']) {
  // `toArray` drops null, undefined and booleans, so a condition that yields nothing does not stop
  // the rest from counting as text. "Step {3}" becomes ['Step ', 3] and then "Step 3".
  const parts = Children.toArray(children);
  // `every` is true for an empty list, hence the length check: a button without content has no
  // label.
  const isText = parts.length > 0 && parts.every(part => typeof part !== 'object');
  return isText ? parts.join('') : undefined;
}
