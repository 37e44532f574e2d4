/*
 * A plain view that takes spacing, flexbox, size, position, background and radius as props;
 * `resolveStyleProps` turns them into what the view understands.
 */
import {View, type ViewProps} from 'react-native';
import {
  type BackgroundProps,
  type FlexboxProps,
  type LayoutProps,
  type PositionProps,
  type RadiusProps,
  resolveStyleProps,
  type SpacingProps,
} from '../../style-props';

export type BoxProps = ViewProps &
  SpacingProps &
  FlexboxProps &
  LayoutProps &
  PositionProps &
  BackgroundProps &
  RadiusProps;

export const Box = (props: BoxProps) => <View {...resolveStyleProps(props)} />;
