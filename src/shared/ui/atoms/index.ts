// Everything here is loaded at start. `SwipableRow` and `FakeBackgroundBottom` are imported from their own folders.
export {AnimatedDot} from './animated-dot';
export {Arc} from './arc';
export {BaseCard, type BaseCardProps} from './base-card';
export {Box, type BoxProps} from './box';
export {Divider} from './divider';
export {Dot} from './dot';
export {FadeTransition} from './fade-transition';
export {FakeBackground} from './fake-background';
export {Icon, type IconProps} from './icon';
export {Level} from './level';
export {ListSeparator} from './list-separator';
export {
  ProgressItem,
  ProgressItemAirCleanerWithoutAnimation,
  ProgressItemWithoutAnimation,
} from './progress-item';
export {RefreshControl} from './refresh-control';
export {Shield, ShieldOfRows} from './shield';
export {SkeletonCard, SkeletonRect, SkeletonRectRecipes} from './skeleton-rect';
export {Slider, type SliderProps} from './slider';
export {Spinner} from './spinner';
export {SvgUri} from './svg-uri';
export {Switch, type SwitchProps} from './switch';
export {TouchableOpacity, type TouchableOpacityProps} from './touchable-opacity';
export {
  SteadyLetters,
  Typography,
  type TypographyProps,
  useIsCramped,
  useWordRoom,
  WholeWords,
} from './typography';
