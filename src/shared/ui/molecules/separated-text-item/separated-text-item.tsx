/*
 * Fills two slots of `TextRow`: the icon with the line under it goes to the start, and the link to
 * the end of the sub-caption. The remaining props pass through as they came, and the caller's
 * `style` is laid over the row's own.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Box, type IconProps} from '../../atoms';
import {textLink} from '../../text-link';
import {useTheme} from '../../theme';
import {gapAfterIcon, IconAndornment, type IconBackground, TextRow, type TextRowProps} from '../text-item';

export type SeparatedTextItemProps = Omit<TextRowProps, 'titleProps'> &
  IconBackground & {
    startIcon?: IconProps;
    /** Draws a line from a "bold" row's icon to the next row. */
    isSeparatorVisible?: boolean;
    /** A link that ends the sub-caption. */
    subCaptionLink?: string;
    onSubCaptionLinkPress?: () => void;
  };

/** A row of a list of steps. */
export const SeparatedTextItem = ({
  startIcon,
  iconBgColor,
  iconBgSize,
  isSeparatorVisible,
  subCaptionLink,
  onSubCaptionLinkPress,
  style,
  ...row
}: SeparatedTextItemProps) => {
  const {layer, text} = useTheme().palette;
  // Read from `row` and not taken out of it, because `TextRow` is to get the variant too.
  const isBold = row.variant === 'bold';
  // Shared by the icon and the gap after it, so that the gap is reckoned for the same background
  // that is drawn.
  const ground = {iconBgColor, iconBgSize};
  return (
    <TextRow
      {...row}
      style={[styles.row, style]}
      start={
        startIcon?.name && (
          <Box alignSelf="stretch" alignItems="center" mr={gapAfterIcon(ground)}>
            <IconAndornment {...ground} isBold={isBold} icon={startIcon} />
            {isBold && isSeparatorVisible && (
              <View style={[styles.line, {backgroundColor: layer.additional}]} />
            )}
          </Box>
        )
      }
      subCaptionEnd={
        subCaptionLink && (
          <Text {...textLink(onSubCaptionLinkPress)} style={[styles.link, {color: text.link}]}>
            {subCaptionLink}
          </Text>
        )
      }
    />
  );
};

/**
 * The line has no height of its own: `flex: 1` gives it what the icon leaves of the stretched
 * column, less 8 above and below.
 */
const styles = StyleSheet.create({
  row: {alignItems: 'stretch'},
  line: {flex: 1, width: 2, marginVertical: 8},
  link: {textDecorationLine: 'underline'},
});
