/*
 * Draws a themed text input in a rounded box, with an optional label above it, ornaments at both
 * ends and a row of captions below. Props not named here go on to TextInput: the theme's defaults
 * stand before them and can be replaced, the two change handlers stand after them and cannot. The
 * component itself holds no text, so a caller that controls the field takes the new text from
 * `onChange` and hands it back as `value`.
 */
import type {ReactNode, Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps, View} from 'react-native';
import {useSteadyCaret} from '@/shared/platform/caret';
import {Box, Typography} from '../../atoms';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {useTheme} from '../../theme';

/**
 * Both native handler names are taken out, because `onChange` is declared anew below with the
 * plain text as its argument.
 */
export type TextFieldProps = Omit<TextInputProps, 'onChange' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  label?: string;
  /** Lines under the box. A single blank keeps the line's height. */
  startCaption?: string;
  endCaption?: string;
  startAndorment?: ReactNode;
  endAndorment?: ReactNode;
  /**
   * Recolours the border, the text and both captions. A field that is also disabled keeps its grey
   * text.
   */
  hasError?: boolean;
  /** Greys the text; `editable` is what keeps it from changing. */
  disabled?: boolean;
  /**
   * Height of both the box and the input. Without it the box is 56 high and the input stretches to
   * fill it.
   */
  inputHeight?: number;
  onChange?: (text: string) => void;
  /**
   * Gets the whole native event, which `onChange` does not pass on.
   */
  onNativeChange?: TextInputProps['onChange'];
  /**
   * Spaces the outermost view. `style` goes to the input instead, last in its list, so it wins
   * over the styles set here.
   */
  sx?: SpacingProps;
};

export const TextField = ({
  label,
  startCaption,
  endCaption,
  startAndorment,
  endAndorment,
  hasError = false,
  disabled = false,
  inputHeight,
  onChange,
  onNativeChange,
  sx = {},
  style,
  ...input
}: TextFieldProps) => {
  const {name, palette, typography} = useTheme();
  const {text, layer, button} = palette;
  const {fontFamily, fontWeight, fontSize} = typography.text1;
  // Needs the current `value` on each render and the native event on each change; the handler
  // below supplies the second half.
  const keepCaret = useSteadyCaret(input.value);
  const captionColour = hasError ? text.link : text.tertiary;
  return (
    <View {...resolveStyleProps(sx)}>
      {label ? (
        <Typography variant="text2" color={text.tertiary} mb="4px">
          {label}
        </Typography>
      ) : null}
      <View
        style={[
          styles.box,
          {
            height: inputHeight ?? 56,
            backgroundColor: layer.secondary,
            borderColor: hasError ? button.primary : layer.secondary,
          },
        ]}
      >
        {startAndorment && <Box ml={12}>{startAndorment}</Box>}
        <TextInput
          aria-label={label}
          placeholderTextColor={text.disable}
          cursorColor={button.primary}
          selectionColor={button.primary}
          keyboardAppearance={name}
          {...input}
          onChangeText={onChange}
          onChange={event => {
            // Must stay in this handler even when the caller passes no `onNativeChange`, and it
            // sees the event before the caller's code does.
            keepCaret(event);
            onNativeChange?.(event);
          }}
          style={[
            styles.input,
            input.multiline && styles.lines,
            {fontFamily, fontWeight, fontSize, height: inputHeight},
            {color: disabled ? text.tertiary : hasError ? text.link : text.primary},
            style,
          ]}
        />
        {endAndorment && <Box mr={12}>{endAndorment}</Box>}
      </View>
      {startCaption || endCaption ? (
        <Box flexDirection="row" mt="4px">
          <Box flex={1}>
            {startCaption ? (
              <Typography variant="caption1" color={captionColour} accessibilityLiveRegion="polite">
                {startCaption}
              </Typography>
            ) : null}
          </Box>
          {endCaption ? (
            <Typography variant="caption1" color={captionColour}>
              {endCaption}
            </Typography>
          ) : null}
        </Box>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center', borderRadius: 12, borderWidth: 1, overflow: 'hidden'},
  input: {
    flex: 1,
    minWidth: 0, // a browser's field would push what follows it out of a narrow box
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    lineHeight: 21,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: {paddingVertical: 16},
});
