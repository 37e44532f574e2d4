export {BaseCard, type BaseCardProps} from './base-card';
export {Box, type BoxProps} from './box';
export {Divider, type DividerProps} from './divider';
export {Dot, type DotProps} from './dot';
export {FakeBackground} from './fake-background';
export {Icon, type IconProps} from './icon';
export {ListSeparator} from './list-separator';
export {TouchableOpacity, type TouchableOpacityProps} from './touchable-opacity';
export {Typography, type TypographyProps} from './typography';
