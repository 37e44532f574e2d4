/*
 * Draws text in one of a few named styles, at the same size whatever font scale the phone is set
 * to.
 */
import {Text, type TextProps, type TextStyle} from 'react-native';
import {type Colour, paint} from './theme';

/**
 * `satisfies` checks the entries but keeps their names, from which the `variant` prop takes its
 * type.
 */
const variants = {
  h1: {fontSize: 24, fontWeight: 'bold'},
  h2: {fontSize: 22, fontWeight: 'bold'},
  h3: {fontSize: 20, fontWeight: 'bold'},
  h4: {fontSize: 18, fontWeight: 'bold'},
  h5: {fontSize: 16, fontWeight: 'bold'},
  h6: {fontSize: 14, fontWeight: 'bold'},
  body1: {fontSize: 14, fontWeight: 'normal'},
  body2: {fontSize: 14, fontWeight: 'bold'},
  caption: {fontSize: 12, fontWeight: 'normal'},
} satisfies Record<string, TextStyle>;

type Props = TextProps & {
  variant?: keyof typeof variants;
  textAlign?: TextStyle['textAlign'];
  color?: Colour;
};

/**
 * Later styles win, so a colour in `style` beats the `color` prop.
 */
export const Typography = ({variant, textAlign = 'left', color = 'default', style, ...rest}: Props) => (
  <Text
    allowFontScaling={false}
    style={[{textAlign, color: paint(color)}, variant && variants[variant], style]}
    {...rest}
  />
);
