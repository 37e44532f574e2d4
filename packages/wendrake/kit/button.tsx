/*
 * Draws the kit's pressable controls: a filled button, a preset of it for adding, and a bare icon.
 * A string child is wrapped in the theme's text in the button's own look; other children are drawn
 * as they are given.
 */
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconProps} from './icon';
import {theme} from './theme';
import {Typography} from './typography';

type ButtonProps = TouchableOpacityProps & {color?: 'primary' | 'danger'; style?: StyleProp<ViewStyle>};

export const Button = ({color, style, children, ...rest}: ButtonProps) => {
  // "primary" and a missing colour both give the info look. The same key picks the background and
  // the text colour, so it has to exist in both palettes.
  const look = color === 'danger' ? 'danger' : 'info';
  return (
    <TouchableOpacity
      role="button"
      style={[styles.button, {backgroundColor: theme.colors.background[look]}, style]}
      {...rest}
    >
      {typeof children === 'string' ? <Typography color={look}>{children}</Typography> : children}
    </TouchableOpacity>
  );
};

/**
 * The cross turned by 45 degrees makes a plus. The props come after the label, so a caller can
 * replace "Add".
 */
export const AddButton = (props: ButtonProps) => (
  <Button aria-label="Add" {...props}>
    <Icon icon="close" size={25} rotate={45} color="primary" />
  </Button>
);

type IconButtonProps = TouchableOpacityProps & Pick<IconProps, 'icon' | 'rotate' | 'size' | 'color'>;

export const IconButton = ({icon, rotate, size, color, ...rest}: IconButtonProps) => (
  <TouchableOpacity role="button" hitSlop={5} {...rest}>
    <Icon icon={icon} rotate={rotate} size={size} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    height: 46,
    minWidth: 80,
    borderRadius: 8,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
