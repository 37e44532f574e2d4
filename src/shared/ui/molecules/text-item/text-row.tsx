import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useLetterScale} from '@/shared/platform/letters';
import {
  Box,
  Icon,
  type IconProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  Typography,
  type TypographyProps,
  useWordRoom,
  WholeWords,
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
  /** The texts stand below all icons, over the whole width. */
  isStacked?: boolean;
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
  const textRoom = useTextRoom(content);
  const flexWrap = textRoom || content.isStacked ? 'wrap' : 'nowrap';
  const box = resolveStyleProps({...sx, style}, {...styles.row, flexWrap, backgroundColor});
  if (!onPress) {
    return (
      <View {...box}>
        <Content {...content} textRoom={textRoom} />
      </View>
    );
  }
  return (
    <TouchableOpacity {...box} role={role} aria-checked={isChecked} onPress={onPress}>
      <Content {...content} textRoom={textRoom} />
    </TouchableOpacity>
  );
};

/** With large letters, what stands at the end of the row goes below a text that needs its place for whole words. */
const useTextRoom = ({variant, title = '', subCaption = '', endAndronment, isStacked, ...row}: Props) => {
  const hasLargeLetters = useLetterScale() > 1;
  const roomOf = useWordRoom();
  if (!endAndronment || isStacked || !hasLargeLetters) return undefined;
  const look = lookOf(variant ?? 'basic');
  const besides = row.start || row.startAndronment ? ICON : GAP;
  return besides + Math.max(roomOf(title, look.title), roomOf(subCaption, look.caption));
};

type ContentProps = Props & {textRoom?: number};

const Content = ({
  start,
  isStacked,
  endIcon,
  startAndronment,
  endAndronment,
  withChevron,
  textRoom,
  ...texts
}: ContentProps) => (
  <ControlName value={texts.title}>
    <View style={[styles.beginning, {flexBasis: isStacked ? 'auto' : (textRoom ?? 0)}]}>
      {startAndronment}
      {start}
      {!isStacked && (
        <Box flex={1} ml={startAndronment && !start ? GAP : 0} mr={endAndronment && !endIcon ? GAP : 0}>
          <Texts {...texts} taken={EDGES + (start ? ICON : 0) + (withChevron || startAndronment ? 36 : 0)} />
        </Box>
      )}
    </View>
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
    {isStacked && (
      <Box width="100%" mt="8px">
        <Texts {...texts} taken={EDGES} />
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
  taken,
}: Props & {taken: number}) => {
  const {text} = useTheme().palette;
  const look = lookOf(variant);
  const caption = {variant: look.caption, color: text[look.captionColour]};
  return (
    <WholeWords
      taken={taken}
      texts={[
        [look.isUpperCase ? title?.toUpperCase() : title, look.title],
        [subCaption, look.caption],
      ]}
    >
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
    </WholeWords>
  );
};

const GAP = 12;

/** With the spaces on both sides of the text. */
const ICON = 68;

/** Of the page and of the row, on both sides. */
const EDGES = 48;

const styles = StyleSheet.create({
  beginning: {flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
  },
});
