/*
 * Draws a tile with a title and a caption in one shared colour. The tile doesn't remember whether
 * it is chosen: the caller passes `isActive` and changes it after a press. Two functions without
 * state work out the background and the text colour from the same `Look`, and they are exported
 * for use without the tile.
 */
import {StyleSheet} from 'react-native';
import {TouchableOpacity, Typography} from '../../atoms';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {type Theme, useTheme} from '../../theme';

export type PresetButtonProps = {
  title: string;
  caption: string;
  isActive?: boolean;
  isDisabled?: boolean;
  /** A lighter background at rest. */
  secondary?: boolean;
  onPress?: () => void;
  sx?: SpacingProps;
};

export const PresetButton = ({
  title,
  caption,
  isActive = false,
  isDisabled = false,
  secondary = false,
  onPress,
  sx = {},
}: PresetButtonProps) => {
  const look = {theme: useTheme(), isActive, isDisabled, secondary};
  const color = getTextColor(look);
  return (
    <TouchableOpacity
      disabled={isDisabled}
      aria-selected={isActive}
      onPress={onPress}
      {...resolveStyleProps(sx, {...styles.tile, backgroundColor: getBackgroundColor(look)})}
    >
      <Typography variant="title2" color={color}>
        {title}
      </Typography>
      <Typography variant="caption1" color={color}>
        {caption}
      </Typography>
    </TouchableOpacity>
  );
};

type Look = {theme: Theme; isActive?: boolean; isDisabled?: boolean; secondary?: boolean};

/**
 * Being chosen outweighs `secondary`. A disabled tile that isn't chosen keeps its background at
 * rest, so only its text shows that it is disabled.
 */
export function getBackgroundColor({theme, isActive, isDisabled, secondary}: Look) {
  const {button} = theme.palette;
  if (isActive) return isDisabled ? button.disablePrimary : button.additional;
  return secondary ? button.secondary : button.tertiary;
}

/**
 * Has to be kept in step with the background: white goes with `disablePrimary`, `onColor` with
 * `additional`.
 */
export function getTextColor({theme, isActive, isDisabled}: Look) {
  const {text} = theme.palette;
  if (isDisabled) return isActive ? text.white : text.disable;
  return isActive ? text.onColor : text.primary;
}

const styles = StyleSheet.create({tile: {padding: 12, borderRadius: 12}});
