export {
  type BackgroundProps,
  type BorderProps,
  type ColourProps,
  type FlexboxProps,
  type FontProps,
  type LayoutProps,
  type PositionProps,
  type RadiusProps,
  resolveStyleProps,
  type SpacingProps,
} from './style-props';
