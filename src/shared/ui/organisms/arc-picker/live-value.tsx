import {TextInput, type TextInputProps} from 'react-native';
import Animated, {type SharedValue, useAnimatedProps} from 'react-native-reanimated';
import {useLetterScale} from '@/shared/platform/letters';
import {useLetters} from '../../atoms/typography';
import {useTheme} from '../../theme';
import {getCommonValue, type Range} from '../arc-dial';

/** The value at a moving angle. A text input, since its text can change without a render. */
export const LiveValue = ({angle, range}: {angle: SharedValue<number>; range: Range}) => {
  const {palette, typography} = useTheme();
  const {fontFamily, fontSize, lineHeight} = useLetters(typography.h0);
  const content = useAnimatedProps(() => {
    const text = String(getCommonValue(angle.value, range));
    return {text, defaultValue: text} as TextInputProps;
  });
  return (
    <AnimatedInput
      animatedProps={content}
      editable={false}
      aria-hidden
      tabIndex={-1}
      style={{
        flex: 1,
        minWidth: 0,
        height: lineHeight * useLetterScale(),
        padding: 0,
        textAlign: 'right',
        pointerEvents: 'none',
        color: palette.text.primary,
        fontFamily,
        fontSize,
        lineHeight, // or Android keeps room for the font's tallest signs, and cuts off the digits
      }}
    />
  );
};

const AnimatedInput = Animated.createAnimatedComponent(TextInput);
