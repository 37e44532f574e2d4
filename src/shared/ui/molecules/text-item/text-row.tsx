import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {
  Box,
  Icon,
  type IconProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  Typography,
  type TypographyProps,
} from '../../atoms';
import {ControlName} from '../../atoms/control-name';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {type Palette, useTheme} from '../../theme';
import {IconAndornment} from './item-icon';
import {lookOf, type TextItemVariant} from './variants';

type TextProps = Partial<TypographyProps>;

export type TextRowProps = {
  variant?: TextItemVariant;
  title?: string;
  titleProps?: TextProps;
  titleColorVariant?: keyof Palette['text'];
  superCaption?: string;
  subCaption?: string;
  subCaptionProps?: TextProps;
  endIcon?: IconProps;
  startAndronment?: ReactNode;
  endAndronment?: ReactNode;
  withChevron?: boolean;
  /** A card of its own. */
  isBlock?: boolean;
  onPress?: () => void;
  /** What a pressable row is, if no button, and whether it is chosen. */
  role?: TouchableOpacityProps['role'];
  'aria-checked'?: boolean;
  sx?: SpacingProps;
  style?: StyleProp<ViewStyle>;
};

type Props = TextRowProps & {
  /** The start icon with its gap. */
  start?: ReactNode;
  /** Follows the sub-caption within its text. */
  subCaptionEnd?: ReactNode;
};

/** A row of icons around a column of texts; pressable only when it has `onPress`. */
export const TextRow = ({
  isBlock,
  onPress,
  role,
  'aria-checked': isChecked,
  sx,
  style,
  ...content
}: Props) => {
  const {layer} = useTheme().palette;
  const backgroundColor = isBlock ? layer.primary : 'transparent';
  const box = resolveStyleProps({...sx, style}, {...styles.row, backgroundColor});
  if (!onPress) {
    return (
      <View {...box}>
        <Content {...content} />
      </View>
    );
  }
  return (
    <TouchableOpacity {...box} role={role} aria-checked={isChecked} onPress={onPress}>
      <Content {...content} />
    </TouchableOpacity>
  );
};

const Content = ({start, endIcon, startAndronment, endAndronment, withChevron, ...texts}: Props) => (
  <ControlName value={texts.title}>
    {startAndronment}
    {start}
    <Box flex={1} ml={startAndronment && !start ? 12 : 0} mr={endAndronment && !endIcon ? 12 : 0}>
      <Texts {...texts} />
    </Box>
    {endIcon && (
      <Box ml={12}>
        <IconAndornment isBold={texts.variant === 'bold'} icon={endIcon} />
      </Box>
    )}
    {endAndronment}
    {withChevron && (
      // The drawing has room of its own at its sides.
      <Box ml={12} mr={-8}>
        <Icon name="IconArrowRightOff" size={24} color="disable" />
      </Box>
    )}
  </ControlName>
);

const Texts = ({
  variant = 'basic',
  title,
  titleProps,
  titleColorVariant,
  superCaption,
  subCaption,
  subCaptionProps,
  subCaptionEnd,
}: Props) => {
  const {text} = useTheme().palette;
  const look = lookOf(variant);
  const caption = {variant: look.caption, color: text[look.captionColour]};
  return (
    <>
      {superCaption ? <Typography {...caption}>{superCaption}</Typography> : null}
      <Typography
        variant={look.title}
        textTransform={look.isUpperCase ? 'uppercase' : undefined}
        color={titleColorVariant && text[titleColorVariant]}
        {...titleProps}
      >
        {title}
      </Typography>
      {subCaption ? (
        <Typography {...caption} {...subCaptionProps}>
          {subCaption}
          {subCaptionEnd}
        </Typography>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
  },
});
