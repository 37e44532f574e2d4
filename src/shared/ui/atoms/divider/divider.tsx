/*
 * Draws a line one unit thick in the theme's additional layer colour.
 */
import {View, type ViewProps} from 'react-native';
import {
  type BackgroundProps,
  type FlexboxProps,
  type LayoutProps,
  resolveStyleProps,
  type SpacingProps,
} from '../../style-props';
import {useTheme} from '../../theme';

type DividerProps = ViewProps &
  SpacingProps &
  FlexboxProps &
  LayoutProps &
  BackgroundProps & {type?: 'horizontal' | 'vertical'};

export const Divider = ({type, ...props}: DividerProps) => {
  const backgroundColor = useTheme().palette.layer.additional;
  // Without a `type` the line is horizontal. A vertical one takes its 100% from the parent, which
  // therefore needs a height of its own.
  const line =
    type === 'vertical' ? ({width: 1, height: '100%'} as const) : ({width: '100%', height: 1} as const);
  return <View {...resolveStyleProps(props, {...line, backgroundColor})} />;
};
