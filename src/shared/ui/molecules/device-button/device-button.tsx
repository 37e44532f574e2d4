import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useAnsweredPress} from '@/shared/lib/use-answered-press';
import {Box, Icon, TouchableOpacity, Typography, useIsCramped, WholeWords} from '../../atoms';
import type {IconName} from '../../icons';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {useTheme} from '../../theme';
import {disabledScheme, schemes} from './schemes';

export type DeviceButtonProps = {
  title: string;
  description?: string;
  icon?: IconName | null;
  variant?: keyof typeof schemes;
  /** A row, or a tile with the icon above the texts. */
  size?: 'crop' | 'large';
  withChevron?: boolean;
  isDisabled?: boolean;
  /** It stops what is at work: however hastily one taps, that is not ignored for long. */
  isStop?: boolean;
  /**
   * Not for a press that follows a change of the title at once. When it returns a promise, the button shows until its end
   * that the press was heard.
   */
  onPress?: () => unknown;
  sx?: SpacingProps;
  style?: StyleProp<ViewStyle>;
};

export const DeviceButton = ({
  title,
  description,
  icon,
  variant = 'primary',
  size = 'crop',
  withChevron = false,
  isDisabled = false,
  isStop,
  onPress,
  sx,
  style,
}: DeviceButtonProps) => {
  const {palette} = useTheme();
  const colours = (isDisabled ? disabledScheme : schemes[variant])(palette);
  const isStacked = useIsCramped() && Boolean(icon);
  const isRow = size === 'crop' && !isStacked;
  const {press, isWaiting} = useAnsweredPress(title, onPress, isStop);
  return (
    <TouchableOpacity
      disabled={isDisabled}
      aria-busy={isWaiting}
      onPress={press}
      {...resolveStyleProps({...sx, style}, {...styles.button, backgroundColor: colours.background})}
    >
      <View style={isRow ? styles.row : styles.tile}>
        {icon && (
          <View style={[styles.circle, {backgroundColor: colours.iconBackground}]}>
            {isWaiting ? (
              <ActivityIndicator size={24} color={palette.icon[colours.icon]} />
            ) : (
              <Icon name={icon} size={24} color={colours.icon} />
            )}
          </View>
        )}
        <Box flexShrink={1} ml={icon && isRow ? 2 : 0} mt={icon && !isRow ? 2 : 0}>
          <WholeWords
            taken={EDGES + (isRow && icon ? 48 : 0) + (withChevron && !isStacked ? 28 : 0)}
            texts={[
              [title, 'title2'],
              [description, 'caption1'],
            ]}
          >
            <Typography variant="title2" color={colours.title}>
              {title}
            </Typography>
            {description ? (
              <Typography variant="caption1" color={colours.description}>
                {description}
              </Typography>
            ) : null}
          </WholeWords>
        </Box>
      </View>
      {withChevron && (
        // The drawing has room of its own at its sides.
        <Box ml={12} mr={-8} style={isStacked && styles.corner}>
          <Icon name="IconArrowRightOff" size={24} color="disable" />
        </Box>
      )}
    </TouchableOpacity>
  );
};

export const PADDING = 12;

/** Of the page and of the button, on both sides. */
export const EDGES = 48;

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', padding: PADDING, borderRadius: 12},
  row: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  tile: {flex: 1, alignSelf: 'stretch'},
  corner: {position: 'absolute', top: PADDING + 8, right: PADDING},
  circle: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
});
