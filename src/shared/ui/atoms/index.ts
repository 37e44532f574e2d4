// Everything here is loaded at start. `SwipableRow` and `FakeBackgroundBottom` are imported from their own folders.
export {AnimatedDot, type AnimatedDotProps} from './animated-dot';
export {Arc, type ArcProps} from './arc';
export {BaseCard, type BaseCardProps} from './base-card';
export {Box, type BoxProps} from './box';
export {Divider, type DividerProps} from './divider';
export {Dot, type DotProps} from './dot';
export {FadeTransition, type FadeTransitionProps} from './fade-transition';
export {FakeBackground} from './fake-background';
export {Icon, type IconProps} from './icon';
export {Level} from './level';
export {ListSeparator} from './list-separator';
export {
  ProgressItem,
  ProgressItemAirCleanerWithoutAnimation,
  type ProgressItemProps,
  ProgressItemWithoutAnimation,
  type StillItemProps,
} from './progress-item';
export {RefreshControl} from './refresh-control';
export {SkeletonCard, SkeletonRect, type SkeletonRectProps, SkeletonRectRecipes} from './skeleton-rect';
export {Slider, type SliderProps} from './slider';
export {Spinner, type SpinnerProps} from './spinner';
export {SvgUri, type SvgUriProps} from './svg-uri';
export {Switch, type SwitchProps} from './switch';
export {TouchableOpacity, type TouchableOpacityProps} from './touchable-opacity';
export {Typography, type TypographyProps} from './typography';
